// Turns the server's schema into two types: from one gql.tada types every document, from the other the sandbox knows
// the arguments of every field.
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal';
import {
  buildSchema,
  introspectionFromSchema,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  type GraphQLArgument,
  type GraphQLInputField,
  type GraphQLInputType,
} from 'graphql';
import { readFileSync, writeFileSync } from 'node:fs';

const SCHEMA = 'src/api/schema.graphql';
const TYPES = 'src/api/schema.types.d.ts';
const ARGUMENTS = 'sandbox/schema.types.d.ts';

const schema = buildSchema(readFileSync(SCHEMA, 'utf8'));

const introspection = introspectionFromSchema(schema);
const types = outputIntrospectionFile(minifyIntrospection(introspection), {
  fileType: '.d.ts',
  shouldPreprocess: true,
});
writeFileSync(TYPES, types);

const SCALARS: Record<string, string> = { Boolean: 'boolean', Float: 'number', Int: 'number' };

function typed(type: GraphQLInputType): string {
  if (isNonNullType(type)) return typed(type.ofType);
  if (isListType(type)) return `${typed(type.ofType)}[]`;
  if (isEnumType(type) || isInputObjectType(type)) return type.name;
  return SCALARS[type.name] ?? 'string';
}

const record = (fields: readonly (GraphQLArgument | GraphQLInputField)[]) =>
  fields
    .map(({ name, type }) => `${name}${isNonNullType(type) ? '' : '?'}: ${typed(type)}; `)
    .join('');

const lines = Object.values(schema.getTypeMap()).flatMap((type) => {
  if (type.name.startsWith('__')) return [];
  if (isEnumType(type)) {
    const values = type.getValues().map(({ name }) => `'${name}'`);
    return `export type ${type.name} = ${values.join(' | ')};`;
  }
  if (!isInputObjectType(type)) return [];
  return `export interface ${type.name} { ${record(Object.values(type.getFields()))}}`;
});

const fields = Object.values(schema.getTypeMap()).flatMap((type) => {
  if (!isObjectType(type) || type.name.startsWith('__')) return [];
  const taken = Object.values(type.getFields()).map(
    ({ name, args }) => `${name}: { ${record(args)}};`,
  );
  return `  ${type.name}: { ${taken.join(' ')} };`;
});

writeFileSync(ARGUMENTS, [...lines, 'export interface Arguments {', ...fields, '}', ''].join('\n'));
