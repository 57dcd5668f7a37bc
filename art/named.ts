import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { type Cell, readTables, textCells } from '../tools/world';
import type { Picture } from './draw/picture';
import { OWN } from './own';

/** Folder and ending that belong to the names in these columns. The other columns hold whole paths. */
const AROUND: Record<string, [folder: string, ending?: string]> = {
  'Item Icon': ['item/icon/'],
  'Item SmallIcon': ['item/icon/'],
  'Dress MaleIcon': ['item/icon/'],
  'Dress FemaleIcon': ['item/icon/'],
  'Zaiju Icon': ['item/icon/'],
  'SpecialWeapon Icon': ['special_weapon/icon/'],
  'SpecialWeapon Pic': ['special_weapon/pic/'],
  'RoleTalent Icon': ['talent/'],
  'Node WeatherBg': ['ui/'],
  'NodeTBattle Bg': ['tbattle/'],
  'NodeTBattle StrongHoldPic': ['tbattle/'],
  'BattlePosEffect Display': ['battle_poseffect/'],
  'LeagueBuilding Pic': ['league/league_camp_building/'],
  'MonsterTideLv DlgPic': ['monster_tide/'],
  'MonsterTideLv MapIconPic': ['monster_tide/'],
  'GeneSlotTypeLv Icon': ['gene/slot_icon/', '.png'],
  'Mist MapIcon': ['mist/map_icons/', '.png'],
  'MistDiffculty BgPic': ['mist/bg_pics/', '.jpg'],
  'MistDiffculty EnterPic': ['mist/enter_pics/', '.jpg'],
  'MistDiffculty EndPic': ['mist/end_pics/', '.png'],
  'MistNode Pic': ['mist/node_pics/', '.png'],
  'MistNode Icon': ['mist/node_icons/', '.png'],
  'MistBuff Icon': ['mist/buff_icons/', '.png'],
};

/** The pictures and sounds that the tables name, each with the first cell that does. */
export function namedFiles(root: string): Map<string, Cell> {
  const named = new Map<string, Cell>();
  for (const cell of textCells(readTables(root))) {
    const [folder, ending = ''] = AROUND[`${cell.table} ${cell.column}`] ?? [''];
    // Scripts of stories name pictures between their words.
    for (const [name] of (cell.text && cell.text + ending).matchAll(/[^\s:#]+\.(png|jpg|wav|mp3)\b/g)) {
      if (!named.has(folder + name)) named.set(folder + name, cell);
    }
  }
  return named;
}

/** Named files that are neither drawn nor finished. Sounds are made before pictures, so they are there already. */
export function missingFiles(root: string, drawn: Picture[]): [path: string, cell: Cell][] {
  const paths = new Set(drawn.map(({ path }) => path));
  const isSound = (path: string) => /\.(wav|mp3)$/.test(path);
  return [...namedFiles(root)].filter(
    ([path]) =>
      !paths.has(path) &&
      !existsSync(join(root, OWN, path)) &&
      !(isSound(path) && existsSync(join(root, 'public', path))),
  );
}
