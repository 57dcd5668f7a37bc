import { FrameAnimation, HtmlText, Image, Panel, Sprite, stage, timer, View } from 'engine';
import { G2Config } from 'g2/Config';
import { anyNumber, type Commands, command, flag, inGame, numberOr, text } from 'g2/console/command';
import type { GConsoleOutputInterface } from 'g2/console/GConsoleProcessor';
import { showOnStage } from 'g2/console/onStage';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GiftCodeMgr } from 'g2/GiftCodeMgr';
import type { InfoGiftCode } from 'g2/info/InfoGiftCode';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { GiftcodeView } from 'g2/view/common/GiftcodeView';
import { MapView } from 'g2/view/common/MapView';
import { MsgPanel } from 'g2/view/common/MsgPanel';
import { OutlookView } from 'g2/view/common/OutlookView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';

const RED = '#FF0000';
const GREEN = '#00FF00';
/** Milliseconds to look at the empty place before the picture comes. */
const IMAGE_DELAY = 3000;

const outlookID = numberOr('invalid outlook config id:');

const placed = <Node extends Sprite>(node: Node, x: number, y: number): Node => {
  node.pos(x, y);
  return showOnStage(node);
};
const centred = <Node extends Sprite>(node: Node): Node => {
  Object.assign(node, { anchorX: 0.5, anchorY: 0.5 });
  return placed(node, stage.designWidth / 2, stage.designHeight / 2);
};

/** Shows the test server's picture a little later. */
function fetchImage(image: Image, output: GConsoleOutputInterface, loaded: () => void): string {
  if (!G2Config.CONFIG_TEST_IMAGE_URL) return '缺少设置:CONFIG_TEST_IMAGE_URL';
  timer.once(IMAGE_DELAY, image, () => {
    image.once('loaded', null, () => {
      output.print('img loaded!');
      loaded();
    });
    image.skin = `${G2Config.CONFIG_TEST_IMAGE_URL}test.jpg`;
  });
  return 'sleeping for 3 seconds';
}

// Made once, and kept.
let msgPanel: MsgPanel<TestMessage> | null = null;
let testIndex = 0;
let frameAnim: FrameAnimation | null = null;
let mapView: MapView | null = null;

interface TestMessage {
  filter: boolean;
  msg: string;
}
function createItem(width: number, { msg }: TestMessage): Sprite {
  const item = new HtmlText();
  G2Theme.initHtmlDivElement(item);
  item.width = width;
  item.innerHTML = msg;
  return item;
}

/** Prints the anchors of pictures in the Outlook table. */
function reportAnchors(): void {
  const pictures = G2DataMgr.inst()
    .getDic('Outlook')
    .values.map((row, i) =>
      row.Type === Const.OUTLOOK_TYPE_PIC ? { row, image: placed(new Image(), 2 * i, 300) } : null,
    );
  const shown = pictures.filter(picture => picture !== null);
  let loaded = 0;
  for (const { row, image } of shown) {
    image.once('loaded', null, () => {
      console.log(`loaded:${++loaded}/${shown.length}`);
      if (loaded < shown.length) return;
      console.log('all pic loaded, goto next');
      const lines = pictures.map(picture => {
        if (!picture) return '';
        const { PicAnchorX: x = 0, PicAnchorY: y = 0 } = picture.row;
        return `${x / picture.image.width};${y / picture.image.height};1.0`;
      });
      console.log(`---> output:\n${lines.join('\n')}`);
    });
    image.skin = row.Pic;
  }
}

export const displayTests: Commands = {
  'test.image': command('测试图片', {}, (_values, _done, output) => {
    const image = centred(new Image());
    const mark = () => G2ViewMgr.addMaskSprite(image, RED, 0.5);
    mark();
    return fetchImage(image, output, mark);
  }),
  'test.image_in_view': command('测试容器中的图片', {}, (_values, _done, output) => {
    const view = new View();
    view.size(100, 100);
    const image = centred(view).addChild(new Image());
    G2ViewMgr.addMaskSprite(view, GREEN, 0.5);
    return fetchImage(image, output, () => {
      view.size(image.width, image.height);
      G2ViewMgr.addMaskSprite(view, GREEN, 0.5);
      output.print(`container resize to ${view.width} x ${view.height}`);
    });
  }),
  'test.html_line': command('测试文字的高度', { text }, ({ text }) => {
    const html = new HtmlText();
    G2Theme.initHtmlDivElement(html);
    html.size(200, 30);
    html.innerHTML = text;
    placed(html, 100, 700);
    placed(new Sprite(), html.x, html.y).graphics.drawRect(0, 0, html.width, html.height, null, '#FFFFFF', 2);
    return `div height:${html.height}`;
  }),
  'test.animation': command('测试序列帧动画', {}, () => {
    if (frameAnim?.displayedInStage) return '动画已在运行中...';
    frameAnim ??= new FrameAnimation('knight/knight.atlas');
    frameAnim.index = 1;
    frameAnim.play(true);
    placed(frameAnim, 100, 100);
  }),
  'test.panel_scroll': command('测试面板滚动', {}, () => {
    const panel = new Panel();
    panel.size(300, 300);
    panel.barV.skin = G2Theme.DEFAULT_VSCROLL_SKIN;
    panel.barH.skin = G2Theme.DEFAULT_HSCROLL_SKIN;
    panel.addChild(new Image('ui/bg1.jpg'));
    G2ViewMgr.addMaskSprite(panel, RED, 0.3);
    placed(panel, 100, 100).timer.nextFrame(panel, panel.scrollTo, [300, 300]);
  }),
  'test.msg_panel_init': command('显示测试用的消息面板', {}, () => {
    msgPanel ??= placed(
      new MsgPanel<TestMessage>(400, 300, createItem, (item: Sprite) => item.destroy(), 10, 30),
      300,
      300,
    );
  }),
  'test.msg_panel_push': command('向消息面板添加消息', {}, () => {
    msgPanel?.push({
      filter: true,
      msg: `one<br/>line<br/>after<br/>another hp:<font color='${RED}'>${testIndex++}</font>`,
    });
  }),
  ...inGame({
    'test.outlook': command('把外观数据写入浏览器的console', { outlookID }, ({ outlookID }) =>
      console.log(InfoOutlook.ofConfig(outlookID)),
    ),
    'test.outlook_dimention': command('打印外观的锚点和缩放', { outlookID, usage: text }, ({ outlookID, usage }) => {
      const dimention = OutlookView.decideDimention(InfoOutlook.ofConfig(outlookID), usage);
      return dimention ? `ax:${dimention.ax} ay:${dimention.ay} scale:${dimention.scale}` : 'null';
    }),
    'test.outlook_anchors': command('计算图片外观的锚点，写入浏览器的console', {}, reportAnchors),
    'test.reward': command('测试充值奖励的显示', {}, () => {
      const view = new RoleChangesView(800, ROLE_CHANGES_SCHEME_REWARD());
      const program = 'RECHARGE_FF:11,1;RECHARGE_FF:12,2;RECHARGE_FF:13,3,1,180,0;RECHARGE_FF:1,4,1,1122,30';
      view.displayProgram(new InfoRoleProgram(program), Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
      G2ViewMgr.addMaskSprite(view);
      placed(view, 100, 100);
    }),
    'test.giftcode_view': command(
      '测试礼包码的显示',
      { code: text, width: anyNumber, showCode: flag },
      ({ code, width, showCode }) =>
        G2GiftCodeMgr.inst().queryCode(code, (_error: number, info: InfoGiftCode | null) => {
          const view = new GiftcodeView(width, showCode);
          if (info) view.setUserData(info);
          G2ViewMgr.addMaskSprite(view, RED, 0.3);
          placed(view, 100, 100);
        }),
    ),
  }),
  'test.map_view': command('测试地图控件', {}, () => {
    if (mapView) return;
    mapView = new MapView();
    mapView.install(732, 922, 1, 1, 1218, 1169, 'region/bg/1/');
    mapView.setCameraCenter(900, 900);
    placed(mapView, 10, 10);
  }),
  'test.map_view_camera': command('移动地图控件的镜头', { x: anyNumber, y: anyNumber }, ({ x, y }) =>
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEST_MAPVIEW_SET_CAMERA, [x, y]),
  ),
  'test.map_view_scroll': command('开关地图控件的滚动', { enable: flag }, ({ enable }) =>
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TEST_MAPVIEW_ENABLE_SCROLL, enable),
  ),
};
