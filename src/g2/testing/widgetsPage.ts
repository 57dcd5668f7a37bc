/** All widgets on one page, to look at and to try with real fingers. */
import { Image, Label, type Sprite, stage, View } from 'engine';
import { Common } from 'g/common/Common';
import { fillShell } from 'g/shell';
import { BlinkImg } from 'g/ui/BlinkImg';
import { ColorProgress } from 'g/ui/ColorProgress';
import { SecCD } from 'g/ui/SecCD';
import { SecDownButton } from 'g/ui/SecDownButton';
import { Tab } from 'g/ui/Tab';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { ViewStack } from 'g/ui/ViewStack';
import { Fold } from 'g2/view/Fold';
import { grid } from 'ui/skins';
import { textColor } from 'ui/textColor';

export * from 'engine';

const BANNER_COLORS = '#bfb7ac,#bfb7ac,#463c30,#463c30';

export function showWidgets(): void {
  fillShell({
    text: id => (id === '@C_SECEND' ? '秒' : id),
    textF: (id, ...args) => `${args.join(id.endsWith('3') ? '分' : '时')}${id.endsWith('2') ? '分' : '秒'}`,
  });
  stage.graphics.drawRect(0, 0, 750, 1334, '#15130f');

  const tab = stage.addChild(new Tab().pos(20, 60));
  const stack = stage.addChild(new ViewStack().pos(20, 130).size(710, 1100));
  for (const page of [countdowns(), faces()]) stack.addInnerView(page);
  const skin = 'ui/tab_107.png';
  tab.init(
    ['倒计时', '捏脸'].map(label => ({ label, skin, labelPadding: '5,0,0,0' })),
    Tab.HORIZONTAL,
    5,
    textColor.tab,
    24,
  );
  stack.follow(tab);

  const banner = stage.addChild(new Tab().pos(20, 1250));
  const labels = ['全部', '装备', '书籍', '食物'];
  banner.init(
    labels.map(label => ({ label, skin: 'ui/tab_101.png' })),
    Tab.HORIZONTAL,
    -18,
    BANNER_COLORS,
    24,
  );
  banner.select(0, false);
}

function countdowns(): View {
  const page = new View();
  const code = page.addChild(new SecDownButton('ui/btn_007.png', '获取验证码').pos(0, 20));
  code.width = 220;
  code.on('click', null, () => code.wait(code.caculateEndTimestamp(60)));

  const skill = page.addChild(new Image('ui/frame.png').pos(260, 17));
  const cd = skill.addChild(new SecCD(70, 70, 40, '#fd971f', 6));
  skill.on('click', null, () => cd.startCD(60));

  const left = page.addChild(new TimeCountdownView('--:--').pos(360, 40));
  left.setToTime(Common.getTimestampSec() + 3725);

  const hp = page.addChild(new ColorProgress(200, 16, '#c4402f', 0.7).pos(0, 120));
  hp.setGrid(5);
  page.addChild(new BlinkImg('ui/select.png').pos(260, 120));
  return page;
}

/** Groups of face parts, of which one is open at a time. The last choice is shown at the right. */
function faces(): View {
  const page = new View();
  const chosen = page.addChild(new Label('').pos(440, 20));
  const folds = ['发型', '眼睛', '胡子'].map(title => {
    const fold = new Fold(
      5,
      5,
      70,
      70,
      10,
      10,
      title,
      'ui/skin_title.png',
      'ui/btn_fold.png',
      'ui/gray_panel.png',
      grid.gray_panel,
    );
    fold.selectSkin = 'ui/select.png';
    fold.itemHandler = (index: number, id: string) => ({ ID: id, item: cell(index) });
    fold.data = Array.from({ length: 7 }, (_, i) => `${title}${i}`);
    return page.addChild(fold);
  });
  const arrange = () => {
    let y = 0;
    for (const fold of folds) {
      fold.y = y;
      y += fold.height + 8;
    }
  };
  for (const fold of folds) {
    fold.selectHandler = (_: Fold, id: string) => {
      chosen.text = id;
    };
    fold.foldHandler = (opened: Fold) => {
      for (const other of folds) if (other !== opened) other.expand(false, false);
      arrange();
    };
  }
  arrange();
  return page;
}

function cell(index: number): Sprite {
  const frame = new Image('ui/frame.png');
  const icon = frame.addChild(new Label(`${index + 1}`));
  icon.anchorX = icon.anchorY = 0.5;
  icon.pos(35, 35);
  return frame;
}
