import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Cell, readTables, readTexts, textCells } from '../tools/world';
import type { Picture } from './draw/picture';
import { formatOf, OWN, ownFiles } from './own';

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

/** Finished pictures that would never show: mostly they lie in a wrong folder, or were only renamed. */
export function uselessFiles(root: string, drawn: Set<string>): [path: string, reason: string][] {
  const named = namedFiles(root);
  const texts = [...[...textCells(readTables(root))].map(({ text }) => text), ...readTexts(root, 'CN').values()];
  // Tables name the folder of a map's tiles, and texts may show pictures.
  const isNamed = (path: string) =>
    named.has(path) || texts.some(text => text.includes(path) || text === `${dirname(path)}/`);
  return ownFiles(root)
    .filter(path => /\.(png|jpe?g|webp|gif)$/i.test(path))
    .flatMap((path): [string, string][] => {
      const name = path.replace(/@[\d.]+(?=\.)/, ''); // in any density
      if (!drawn.has(name) && !isNamed(name)) return [[path, 'has a name that nothing in the game uses']];
      return formatOf(readFileSync(join(root, OWN, path))) ? [] : [[path, 'is no PNG or JPEG file']];
    });
}
