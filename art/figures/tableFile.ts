import { createHash } from 'node:crypto';
import { avatarTables } from './tables';

const HEAD = '{"Tool":"cangyuan-tables","Version":"2.8.10",';
const sumOf = (tables: string) => createHash('sha256').update(tables).digest('hex').slice(0, 16);

/** The file of the figures' tables, a row a line, with a checksum of its text. */
export function figureFile(tables: object = avatarTables()): string {
  const text = JSON.stringify(tables).replace(/\{"ID"|(?<=\})\]/g, '\n$&');
  return `${HEAD}"Drawn":"${sumOf(text)}",${text.slice(1)}`;
}
/** Whether nobody has changed the file since it was written. Earlier releases wrote it anew each time, without a checksum. */
export function isDrawn(file: string): boolean {
  const [, sum, tables] = /"Drawn":"(\w+)",(.*)/s.exec(file) ?? [];
  return tables ? sum === sumOf(`{${tables}`) : file.startsWith(`${HEAD}"AvatarPart":`);
}
