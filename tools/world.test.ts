import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { afterAll, expect, it } from 'vitest';
import { atlases, files } from '../art/contents';
import { render } from '../art/draw/render';
import { uselessFiles } from '../art/named';
import { ownPicture } from '../art/own';
import { addNew } from '../art/pictureFiles';
import type { TableId } from '../src/g2/data/rows';
import { mistakesIn } from './mistakes';
import { addOwnWorld, addRow, copyWorld } from './testing/ownWorld';

const root = mkdtempSync(join(tmpdir(), 'world-'));
afterAll(() => rmSync(root, { recursive: true }));
copyWorld(root);
addOwnWorld(root);
for (const folder of ['public/data', 'public/talks', 'content/lang/CN']) {
  for (const name of ['.DS_Store', '.open.json.swp']) writeFileSync(join(root, folder, name), 'no JSON');
}

it('takes in an own world: its finished pictures, and neutral ones for those that are missing', async () => {
  expect(mistakesIn(root)).toEqual([]);
  const written = new Map<string, string | Buffer>();
  const drawn = [...files(root), ...Object.values(atlases(root)).flat()];
  const told = await addNew(root, drawn, (path, data) => written.set(path, data));

  const finished = 'furn/9001_1.png';
  expect(written.get(finished)).toEqual(readFileSync(join(root, 'art/own', finished)));
  for (const path of [
    'item/icon/salt-brick.png',
    'node/obj/icon/9001.png',
    'furn/9001_2.png',
    'blackscreen/salt.jpg',
  ]) {
    expect(told).toContainEqual(expect.stringContaining(`art/own/${path} is missing`));
    const { format } = await sharp(written.get(path) as Buffer).metadata();
    expect(path).toMatch(format === 'jpeg' ? /jpg$/ : /png$/);
  }
});

it('shows a JPEG that is named PNG, and tells of finished pictures that it could never show', async () => {
  const own = join(root, 'art/own');
  const jpeg = await sharp({ create: { width: 9, height: 9, channels: 3, background: 'red' } })
    .jpeg()
    .toBuffer();
  const slips = { 'item/icon/bread.png': jpeg, 'item/icon/potato.png': 'GIF89a', 'icon/bread.png': jpeg };
  for (const [path, content] of Object.entries(slips)) {
    mkdirSync(dirname(join(own, path)), { recursive: true });
    writeFileSync(join(own, path), content);
  }
  const drawn = { path: 'item/icon/bread.png', width: 9, height: 9, bands: [''] };
  const { channels } = await sharp(await render(ownPicture(root, drawn)!.bands[0])).stats();
  expect(channels[0].mean).toBeGreaterThan(200);
  expect(uselessFiles(root, new Set())).toEqual([
    ['icon/bread.png', 'has a name that nothing in the game uses'],
    ['item/icon/potato.png', 'is no PNG or JPEG file'],
  ]);
});

it('tells of slips with file and row', () => {
  const slips: [table: TableId, like: number, cells: { ID: number; [column: string]: unknown }, what: string][] = [
    ['Item', 40001, { ID: 9000002, Nmae: '盐砖' }, 'Nmae: does not exist.'],
    ['Item', 40001, { ID: 9000003, Quality: '2' }, `Quality: Type 'string' is not assignable to type 'number'.`],
    ['Item', 40001, { ID: 9000004, Name: '@D_NO' }, 'Name: no text "@D_NO" in content/lang/CN'],
    ['Item', 40001, { ID: 9000005, Des: '<font color=' }, 'Des: a tag begins with "<" and never ends'],
    ['Item', 40001, { ID: 9000006, Icon: 'salt.PNG' }, 'Icon: salt.PNG needs the ending .png, .jpg, .mp3 or .wav'],
    ['Node', 101, { ID: 900103, Region: 9999 }, 'Region: no Region 9999'],
    ['SkillLv', 10101, { ID: 9999999, Lv: 7 }, 'Lv must go up from 1 without a gap'],
    ['BlackScreen', 1, { ID: 9002, Content: 'TXET:盐湖' }, 'no command of a story: "TXET:盐湖"'],
    ['NPC', 9001, { ID: 9002, Talks1: [999999] }, 'public/talks/999999.json is missing'],
    ['NPC', 9001, { ID: 9003, Talks5: undefined }, 'Talks5 names no talk'],
  ];
  for (const [table, like, cells] of slips) addRow(root, table, like, cells);
  writeFileSync(join(root, 'content/lang/CN/salt.json'), '{\n  "@D_SALT": "<font color="\n}');
  const found = mistakesIn(root);
  expect(found.map(line => line.replace(/^public\/data\/\w+\.json:\d+ /, '')).sort()).toEqual(
    [
      ...slips.map(([table, , { ID }, what]) => `${table} ${ID}: ${what}`),
      'content/lang/CN/salt.json:2 @D_SALT: a tag begins with "<" and never ends',
    ].sort(),
  );
  const [, path, line] = /^(.+?):(\d+) Item 9000004/m.exec(found.join('\n'))!;
  expect(readFileSync(join(root, path), 'utf8').split('\n')[Number(line) - 1]).toContain('@D_NO');
});
