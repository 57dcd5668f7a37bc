import { label } from 'engine';
import { textColor } from 'ui/textColor';

// Lists with a column for each fact: its title above the list, and a label at the same place in each row.

interface Column {
  x: number;
  width: number;
  title: string;
  align: 'left' | 'center';
}

export const LEAGUES = {
  ui_leagueName: { x: 10, width: 180, title: '联盟名', align: 'left' },
  ui_charimanName: { x: 194, width: 160, title: '会长', align: 'left' },
  ui_lv: { x: 354, width: 60, title: '等级', align: 'center' },
  ui_memberCount: { x: 424, width: 67, title: '成员数', align: 'center' },
} as const;

export const MEMBERS = {
  ui_name: { x: 10, width: 178, title: '名称', align: 'left' },
  ui_leagueRole: { x: 194, width: 70, title: '职位', align: 'left' },
  ui_background: { x: 272, width: 90, title: '职业', align: 'left' },
  ui_lv: { x: 360, width: 50, title: '等级', align: 'center' },
  ui_secondsSinceLastLogout: { x: 418, width: 116, title: '离线时间', align: 'center' },
  ui_totalLC: { x: 542, width: 118, title: '累计贡献', align: 'center' },
} as const;

type Columns<Name extends string> = Record<Name, Column>;

/** The titles of the columns, above the panel that holds the list. */
export function columnTitles<Name extends string>(x: number, y: number, columns: Columns<Name>) {
  const titles = Object.entries<Column>(columns).map(([name, { title, ...place }]) => [
    `${name}Title`,
    label({ ...place, x: x + place.x, y, text: title, fontSize: 20, color: textColor.quiet }),
  ]);
  return Object.fromEntries(titles) as Record<`${Name}Title`, ReturnType<typeof label>>;
}

/** The labels of a row of this height. */
export function columnLabels<Name extends string>(height: number, columns: Columns<Name>) {
  const labels = Object.entries<Column>(columns).map(([name, { x, width, align }]) => [
    name,
    label({ x, width, height, align, fontSize: 22, color: textColor.name, valign: 'middle', overflow: 'hidden' }),
  ]);
  return Object.fromEntries(labels) as Record<Name, ReturnType<typeof label>>;
}
