import { cpSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { TableId } from '../../src/g2/data/rows';
import { type AnyRow, fileOf, readJson } from '../world';

/** A copy of the world without its pictures. */
export function copyWorld(to: string): void {
  for (const folder of ['public/data', 'public/talks', 'public/sound', 'content/lang']) {
    cpSync(folder, join(to, folder), { recursive: true });
  }
}

/** Puts a row into its file that has the cells of another one, but for those given. */
export function addRow(root: string, table: TableId, like: number, cells: { ID: number; [column: string]: unknown }) {
  const path = fileOf(table);
  const file = readJson<Record<TableId, AnyRow[]>>(root, path);
  const row = { ...file[table].find(({ ID }) => ID === like), ...cells };
  file[table].push(row);
  writeFileSync(join(root, path), JSON.stringify(file).replaceAll('{"ID"', '\n{"ID"'));
}

/** A small world beside the others, as an installation would add it: much is new, and some cells are empty. */
export function addOwnWorld(root: string): void {
  const region = { Name: '盐湖', X: 640, Y: 980, WorldIcon: 'region/icon/9001.png', BgPath: 'region/bg/9001/' };
  addRow(root, 'Region', 1, { ID: 9001, ...region });
  const place = { Region: 9001, Camp: 0, NodeObjTableID: 9001, WeatherBg: [], WeatherID: [], DesHTML: null };
  for (const [ID, X, Y] of [
    [900101, 300, 300],
    [900102, 700, 800],
  ]) {
    const pictures = { RegionIcon: `node/icon/${ID}.png`, DlgPic: `node/bg/${ID}.png`, Bg: `node/bg/${ID}.png` };
    addRow(root, 'Node', 101, { ...place, ...pictures, ID, X, Y, Name: `盐场${ID}` });
  }
  addRow(root, 'Path', 1, { ID: 9001, Node1: 101, Node2: 900101 });
  addRow(root, 'Path', 1, { ID: 9002, Node1: 900101, Node2: 900102 });

  addRow(root, 'NodeObjTable', 101, { ID: 9001, ObjIDs: [9001], PosIds: [0] });
  addRow(root, 'NodeObj', 1, { ID: 9001, ObjId: 9001, Name: '老盐工', Icon: 'node/obj/icon/9001.png' });
  addRow(root, 'NPC', 1, { ID: 9001, Name: '老盐工', Des: null, Outlook: 9001 });
  addRow(root, 'Outlook', 101, { ID: 9001, Pic: 'monster/salter.png' });

  addRow(root, 'Item', 40001, { ID: 9000001, Name: '盐砖', Des: null, Icon: 'salt-brick.png' });
  addRow(root, 'CampFurn', 90, { ID: 9001, Name: '盐灶', Des: null });
  for (const Lv of [1, 2]) {
    const cells = { ID: 900100 + Lv, FurnId: 9001, Lv, Name: '盐灶', Pic: `furn/9001_${Lv}.png` };
    addRow(root, 'CampFurnLv', Lv, { ...cells, DesHTML: null, Cost: null });
  }
  addRow(root, 'AvatarPart', 11010, { ID: 9900010, Name: 'salt_coat', Pic: 'avatar/salt_coat.png' });
  addRow(root, 'Avatar', 0, { ID: 9900100, AvatarParts: [9900010] });
  addRow(root, 'Outlook', 1, { ID: 9002, Avatars: [9900100] });
  addRow(root, 'BlackScreen', 0, { ID: 9001, Name: '盐湖', Content: 'IMG_TEXT:blackscreen/salt.jpg#盐湖\nWAIT:1' });

  mkdirSync(join(root, 'art/own/furn'), { recursive: true });
  cpSync('public/furn/90_1.png', join(root, 'art/own/furn/9001_1.png'));
}
