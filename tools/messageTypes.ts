import protobuf from 'protobufjs';

const SCALARS: Record<string, string> = { string: 'string', bool: 'boolean', bytes: 'Uint8Array' };

/** TypeScript for every message of the schema, as the client meets it: lists and plain fields always there. */
export function messageTypes(schema: string): string {
  const root = protobuf.parse(schema, { keepCase: true }).root.resolveAll();
  const types = root.lookup('game') as protobuf.Namespace;
  const messages = types.nestedArray.filter(each => each instanceof protobuf.Type);
  return [
    '// Written by tools/content.ts from content/proto/.',
    ...messages.map(type => `export interface ${type.name} {\n${type.fieldsArray.map(field).join('')}}`),
    `export interface Messages {\n${messages.map(({ name }) => `  ${name}: ${name};\n`).join('')}}\n`,
  ].join('\n\n');
}

function field(field: protobuf.Field): string {
  const type = field.resolvedType ? field.resolvedType.name : (SCALARS[field.type] ?? 'number');
  const { name } = field;
  // Optional on the wire only so that a 0 is written: a reply without it would be an empty body.
  if (name === 'error' || name === 'errorCode') return `  ${name}: number;\n`;
  if (field.repeated) return `  ${name}: ${type}[];\n`;
  return field.hasPresence || field.resolvedType ? `  ${name}?: ${type} | null;\n` : `  ${name}: ${type};\n`;
}
