// The floors of the house: imports run downwards. `import type` may point up, because it leaves nothing at run time.
const floor = (name, from, to, why) => ({
  name,
  comment: why,
  severity: 'error',
  from: { path: from, pathNot: '[.]test[.]ts$' },
  to: { path: to, dependencyTypesNot: ['type-only'] },
});
const SCREENS = '^src/(ui/|g2/view/|g2/.*(View|Dialog|Scene|Player)[.]ts$)';

module.exports = {
  forbidden: [
    floor('engine-knows-nobody', '^src/engine/', '^src/(g|g2|ui)/|^src/main', 'the engine layer serves any game'),
    floor('base-below-game', '^src/(g|ui)/', '^src/g2/', 'the base library and the layouts know no game rules'),
    floor('records-below-managers', '^src/g2/(.*/)?(info/|Info)', '^src/g2/(?!RPC|DataMgr|EventMgr|CacheMgr|HostMgr|NetMgr).*Mgr[.]ts$|^src/g2/view/', 'records answer questions about themselves'),
    floor('managers-below-screens', '^src/g2/(.*/)?[A-Za-z0-9_]*Mgr[.]ts$', SCREENS, 'managers open screens by name, through the view registry'),
    floor('main-is-the-top', '^src/(?!main)', '^src/main', 'only main.ts knows everybody'),
    { name: 'page-stays-in-the-engine', severity: 'error', comment: 'the game runs on nothing but the engine layer', from: { path: '^src/(g|g2|ui)/' }, to: { path: '^node_modules/(howler|happy-dom)' } },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    enhancedResolveOptions: { extensions: ['.ts', '.js', '.json'] },
  },
};
