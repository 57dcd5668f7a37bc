import { readJson } from '../tools/world';

/** Tables that drawings follow, each with the names and columns that they see. All else may change without drawing anew. */
const SEEN = {
  nodeobj: ['NodeObj', 'ObjId', 'Icon'],
  npc: ['NPC', 'ID', 'Outlook'],
  outlook: ['Outlook', 'ID', 'Type', 'Gender', 'Avatars', 'Nielian', 'Equips'],
  dress: ['Dress', 'MaleIcon', 'FemaleIcon', 'MaleAvatar', 'FemaleAvatar'],
  world: [
    ...['World', 'Region', 'WorldId', 'ID', 'X', 'Y', 'GridW', 'GridH', 'CellW', 'CellH', 'BgPath'],
    ...['Node', 'Path', 'Node1', 'Node2'],
  ],
};

export function seenTables<Tables>(root: string): Tables {
  const files = Object.entries(SEEN).map(([name, columns]) =>
    JSON.parse(JSON.stringify(readJson(root, `public/data/${name}.json`), columns)),
  );
  return Object.assign({}, ...files);
}
