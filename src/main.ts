import { Label, stage } from 'engine';
import { installShellStandIn } from 'g/appbridge/ShellStandIn';
import { loadSettings } from 'g2/Config';
import { fillShellViews } from 'g2/view/shellViews';

// With "?shell=1" in its address the browser passes for the native phone shell, for trials.
if (new URLSearchParams(location.search).has('shell')) installShellStandIn();

stage.start();
fillShellViews();
loadSettings(() => {
  const label = new Label();
  label.text = 'Now Loading...';
  label.fontSize = 30;
  label.color = '#FFFFFF';
  label.anchorX = label.anchorY = 0.5;
  label.pos(stage.designWidth / 2, stage.designHeight / 2);
  stage.addChild(label);
});
