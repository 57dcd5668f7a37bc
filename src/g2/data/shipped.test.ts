import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { expect, it } from 'vitest';
import { mistakesIn } from '../../../tools/mistakes';
import { type AnyRow, readTables, TABLE_FILES, textCells } from '../../../tools/world';
import { TableIds } from './TableIds';

// The tables of any world have to pass these checks: a slip in them would reach the player.

const tables = readTables('.');
const texts = [...textCells(tables)];

it('has no slips that the set-up would tell of', () => {
  expect(mistakesIn('.')).toEqual([]);
  expect(tables.Game).toHaveLength(1);
});

it('loads every table that the code knows, once', () => {
  // As constants, and in the list of files.
  const names = Object.entries(TableIds).flatMap(([name, table]) => (name.startsWith('TABLE_ID_') ? [table] : []));
  expect(TABLE_FILES.flatMap(({ id }) => id).sort()).toEqual(names.sort());
});

it('names only costs and rewards that the client can show', () => {
  // Changes by affairs are only read by the server.
  const shown = texts.filter(({ column }) => /(Cost|Reward)s?$/.test(column) && column !== 'InteractionRewards');
  const unknown = shown.flatMap(({ table, row, text }) =>
    (text ? text.split(';') : [])
      .filter(piece => !InfoRoleProgram.createRoleCommandFromString(piece))
      .map(piece => `${table} ${row.ID}: ${piece}`),
  );
  expect(unknown).toEqual([]);
});

it('lets players get all that can be worn, built in or thrown', () => {
  const all = texts.map(({ text }) => text);
  const recipes = new Set(all.flatMap(text => text.match(/(?<=\bRecipes@=>[\d;]*)\b\d+/g) ?? []).map(Number));
  const given = all.flatMap(text => text.match(/(?<=\bBAG_UPDATE:[-\d,]*)\b\d{5,}(?=,\d)/g) ?? []).map(Number);
  const sources = new Set([
    ...tables.MakeRecipe.filter(({ ID }) => recipes.has(ID)).map(({ ItemID }) => ItemID),
    ...tables.QuestActivityReward.map(({ RewardItem }) => RewardItem),
    ...[...given, ...tables.NPCShop.map(({ ItemID }) => Number(ItemID))].map(Const.getItemCfgIDBase),
  ]);
  const kinds = [...tables.ItemEquip, ...tables.ItemEmbedPart, ...tables.ItemThrow].map(({ ID }) => ID);
  expect(kinds.filter(id => !sources.has(id))).toEqual([]);
});

it('gives something for each upgrade of furniture, and for each knowledge', () => {
  const functionsOf = (row?: AnyRow) => Object.entries(row ?? {}).filter(([column]) => column.startsWith('FuncParam'));
  const sizesOf = (row?: AnyRow) => `${functionsOf(row)}`.replace(/<=@Recipes@=>[\d;]*|@C_\w+/g, '');
  const rows = tables.CampFurnLv;
  const below = ({ FurnId, Lv }: AnyRow) => rows.find(row => row.FurnId === FurnId && row.Lv === Number(Lv) - 1);
  const gives = (row: AnyRow) => /Recipes@=>\d/.test(`${functionsOf(row)}`) || sizesOf(row) !== sizesOf(below(row));
  expect(rows.filter(row => !gives(row)).map(({ ID }) => ID)).toEqual([]);

  const asked = texts.flatMap(({ text }) => [...text.matchAll(/\bKNOWLEDGE_CHK_LV:(\d+)/g)].map(([, id]) => id));
  expect(tables.Knowledge.filter(({ ID }) => !asked.includes(`${ID}`)).map(({ ID }) => ID)).toEqual([]);
});
