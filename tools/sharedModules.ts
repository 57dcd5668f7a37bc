import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const root = normalizePath(fileURLToPath(new URL('..', import.meta.url)));
const SHARED = ['src/', 'server/'].map(folder => root + folder);

/** Lets modules give tests their variables, for `src/engine/testing/freshState.ts`. */
export const sharedModules: Plugin = {
  name: 'shared-modules',
  transform(code, id) {
    if (!id.endsWith('.ts') || id.includes('/testing/') || !SHARED.some(folder => id.startsWith(folder))) return;
    // Imports come first: when a test file's first line runs, they are loaded.
    if (id.endsWith('.test.ts')) return `import { keepState } from 'engine/testing/freshState'; keepState(); ${code}`;
    const members = this.parse(code).body.flatMap(statement => {
      const declared = 'declaration' in statement && statement.declaration ? statement.declaration : statement;
      if (declared.type === 'ClassDeclaration') return declared.id ? member(declared.id.name, false) : [];
      if (declared.type !== 'VariableDeclaration') return [];
      const canChange = declared.kind !== 'const';
      return declared.declarations.flatMap(({ id }) => (id.type === 'Identifier' ? member(id.name, canChange) : []));
    });
    return `${code}\nglobalThis.loadedModules?.push({ ${members} });`;
  },
};

function member(name: string, canChange: boolean): string {
  return `get ${name}() { return ${name}; }${canChange ? `, set ${name}(value) { ${name} = value; }` : ''}`;
}
