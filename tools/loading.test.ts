import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { expect, it } from 'vitest';

// Files may import each other in a circle, as managers do, as long as none of it is needed before all are loaded.

interface File {
  imports: string[];
  /** Imports that are needed while the file loads: base classes, first values, entries of tables. */
  neededAtOnce: Set<string>;
}

const files = new Map<string, File>();

function load(path: string): File {
  const source = ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.ES2021);
  const file: File = { imports: [], neededAtOnce: new Set() };
  const importOf = new Map<string, string>();
  for (const statement of source.statements) {
    if (!ts.isImportDeclaration(statement) && !ts.isExportDeclaration(statement)) {
      for (const name of namesUsedAtOnce(statement)) {
        if (importOf.has(name)) file.neededAtOnce.add(importOf.get(name)!);
      }
      continue;
    }
    const from = statement.moduleSpecifier && pathOf((statement.moduleSpecifier as ts.StringLiteral).text, path);
    const clause = ts.isImportDeclaration(statement) ? statement.importClause : undefined;
    const typesOnly = clause?.isTypeOnly || (ts.isExportDeclaration(statement) && statement.isTypeOnly);
    if (!from || typesOnly) continue;
    file.imports.push(from);
    const names = clause?.namedBindings;
    if (!names) continue;
    for (const { name } of ts.isNamespaceImport(names) ? [names] : names.elements) importOf.set(name.text, from);
  }
  return file;
}

function pathOf(name: string, importer: string): string | null {
  if (name === 'engine') return 'src/engine/index.ts';
  if (name.startsWith('.')) return `${join(importer, '..', name)}.ts`;
  return /^(g|g2|ui)\//.test(name) ? `src/${name}.ts` : null;
}

/** All names but those in functions, in fields of later objects and in types. */
function* namesUsedAtOnce(node: ts.Node): Generator<string> {
  if (ts.isFunctionLike(node) || ts.isInterfaceDeclaration(node)) return;
  if (ts.isTypeNode(node) && !ts.isExpressionWithTypeArguments(node)) return;
  if (ts.isPropertyDeclaration(node) && !node.modifiers?.some(({ kind }) => kind === ts.SyntaxKind.StaticKeyword))
    return;
  if (ts.isIdentifier(node)) yield node.text;
  const children: ts.Node[] = [];
  ts.forEachChild(node, child => void children.push(child));
  for (const child of children) yield* namesUsedAtOnce(child);
}

/** The way by which one file leads to another, or null. Files seen before lead nowhere. */
function way(from: string, to: string, seen: Set<string>): string[] | null {
  if (from === to) return [to];
  if (seen.has(from)) return null;
  seen.add(from);
  for (const next of files.get(from)?.imports ?? []) {
    const rest = way(next, to, seen);
    if (rest) return [from, ...rest];
  }
  return null;
}

it('lets every file load first: none needs at once what waits for it', () => {
  for (const name of readdirSync('src', { recursive: true }) as string[]) {
    const path = join('src', name).replaceAll('\\', '/');
    if (path.endsWith('.ts') && !path.endsWith('.test.ts')) files.set(path, load(path));
  }
  const circles = [...files].flatMap(([path, { neededAtOnce }]) => {
    const seen = new Set<string>();
    return [...neededAtOnce].flatMap(needed => way(needed, path, seen)?.join(' -> ') ?? []);
  });
  expect(circles).toEqual([]);
});
