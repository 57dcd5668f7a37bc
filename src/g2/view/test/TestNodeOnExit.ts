import { Label, View } from 'engine';
import { Log } from 'g/common/Log';
import { showOnStage } from 'g2/console/onStage';

/** Reports when it comes onto the stage and when it leaves. */
class Told extends View {
  constructor(name: string, height: number) {
    super();
    this.size(200, height);
    this.addChild(new Label(name));
    this.on('display', this, () => Log.info(`${name} enter`));
    this.on('undisplay', this, () => Log.info(`${name} exit`));
  }
}

/** Tells which of two nested views hears of the stage first. */
export class TestNodeOnExit {
  private static s_parent: Told | null = null;

  static enter(): void {
    if (!TestNodeOnExit.s_parent) {
      TestNodeOnExit.s_parent = new Told('Parent', 200);
      TestNodeOnExit.s_parent.addChild(new Told('Child', 100)).y = 100;
    }
    showOnStage(TestNodeOnExit.s_parent);
  }
  static exit(): void {
    TestNodeOnExit.s_parent?.removeSelf();
  }
}
