// The floors of the house, from the ground up. Imports run downwards; `import type` may point up, because it leaves
// nothing at run time. Tests may import anything. A file stands on the first floor that knows its path.
const FLOORS = [
  { name: 'main', paths: ['^src/[^/]+[.]ts$'] },
  { name: 'engine', paths: ['^src/engine/'] },
  { name: 'base', paths: ['^src/g/', '^src/ui/'] },
  {
    name: 'services',
    paths: [
      '^src/g2/(define|lang|common|localstorage|data)/',
      '^src/g2/(Config|Event|Protocol|Theme|RPC[A-Za-z]*|(Cache|Data|Event|Host|Net)Mgr)[.]ts$',
      // Part of the tables, ready to use.
      '^src/g2/info/(BattleProgram|BattleCommand|battleCommands)[.]ts$',
    ],
  },
  {
    name: 'screens',
    paths: ['^src/g2/view/', '^src/g2/.+/view/', '(View|Dialog|Scene|Player|Loader)[.]ts$', '/TabView[^/]+$'],
  },
  { name: 'records', paths: ['^src/g2/info/', '/Info[^/]*[.]ts$'] },
  { name: 'managers', paths: ['^src/g2/'] },
];

/** What a floor must not import, and why. */
const ABOVE = {
  engine: [['base', 'services', 'records', 'managers', 'screens', 'main'], 'the engine layer serves any game'],
  base: [['services', 'records', 'managers', 'screens', 'main'], 'the base library and the layouts know no game rules'],
  services: [['records', 'managers', 'screens', 'main'], 'the core services serve every area alike'],
  records: [['managers', 'screens', 'main'], 'records answer questions about themselves'],
  managers: [['screens', 'main'], 'managers open screens by name, through the view registry'],
  screens: [['main'], 'only main.ts knows everybody'],
};

/** Leave nothing at run time. */
const TYPES = ['type-only', 'type-import'];

const TESTS = '([.]test[.]ts$|/testing/)';

function on(name) {
  const index = FLOORS.findIndex(floor => floor.name === name);
  return { path: FLOORS[index].paths, pathNot: FLOORS.slice(0, index).flatMap(floor => floor.paths) };
}

const floors = Object.entries(ABOVE).flatMap(([name, [above, comment]]) =>
  above.map(other => ({
    name: `${name}-below-${other}`,
    severity: 'error',
    comment,
    from: { path: on(name).path, pathNot: [TESTS, ...on(name).pathNot] },
    to: { ...on(other), dependencyTypesNot: TYPES },
  })),
);

module.exports = {
  forbidden: [
    ...floors,
    {
      name: 'only-screens-know-layouts',
      severity: 'error',
      comment: 'everybody else opens a screen by its name',
      from: { path: '^src/g2/', pathNot: [TESTS, ...FLOORS.find(floor => floor.name === 'screens').paths] },
      to: { path: '^src/ui/', dependencyTypesNot: TYPES },
    },
    {
      name: 'start-without-the-game',
      severity: 'error',
      comment: 'what lies behind the account scene is fetched there, or the start would grow with the game',
      from: { path: '^src/main[.]ts$' },
      to: { path: '^src/g2/GameMgr[.]ts$', reachable: true },
    },
    {
      name: 'page-stays-in-the-engine',
      severity: 'error',
      comment: 'the game runs on nothing but the engine layer',
      from: { path: '^src/(g|g2|ui)/', pathNot: TESTS },
      to: { path: 'node_modules/(howler|happy-dom)/' },
    },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    enhancedResolveOptions: { extensions: ['.ts', '.js', '.json'] },
  },
};
