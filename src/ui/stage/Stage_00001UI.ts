import { box, Image, image, layout, registerView, View, view } from 'engine';

const TUFTS: [name: string, x: number, y: number][] = [
  ['cao1', 219, 1294],
  ['cao1', 342, 1313],
  ['cao1', 634, 1307],
  ['cao1', 659, 1310],
  ['cao1', 851, 1318],
  ['cao1', 1020, 1315],
  ['cao2', 393, 1246],
  ['cao2', 1054, 1268],
  ['cao2', 1268, 1257],
  ['cao2', 1799, 1293],
  ['cao2', 2173, 1271],
];

/** The country round a camp at dusk, the farthest layer first. */
export class Stage_00001UI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    layers: view(
      { width: 750, height: 1334 },
      {
        yuan: view(
          { width: 1048, height: 2200 },
          { sky: box({ y: -41 }), yj: image({ y: 731, skin: 'stage/yuan2.png' }) },
        ),
        zhong1: view({ width: 1800, height: 2150 }, { jianzhu: image({ x: 396, y: 1140, skin: 'stage/zhong1.png' }) }),
        yuan1: view({ width: 1600, height: 2100 }, { ui_hills: image({ y: 900, skin: 'stage/yuan1.png' }) }),
        wu: view({ width: 2000, height: 2200 }, { ui_mist: image({ y: 1202, skin: 'stage/wu.png' }) }),
        shu: view({ width: 2000, height: 2300 }, { ui_trees: image({ x: 22, y: 848, skin: 'stage/shu1.png' }) }),
      },
    ),
  },
) {
  constructor() {
    super();
    this.sky.graphics.drawRect(0, 0, 1048, 2412, '#b1ccef');
    for (const [name, x, y] of TUFTS) this.shu.addChild(new Image(`stage/${name}.png`)).pos(x, y);
  }
}
registerView('ui.stage.Stage_00001UI', Stage_00001UI);
