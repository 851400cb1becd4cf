// Turns the server's schema into the type from which gql.tada types every document.
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal';
import { buildSchema, introspectionFromSchema } from 'graphql';
import { readFileSync, writeFileSync } from 'node:fs';

const SCHEMA = 'src/api/schema.graphql';
const TYPES = 'src/api/schema.types.d.ts';

const introspection = introspectionFromSchema(buildSchema(readFileSync(SCHEMA, 'utf8')));
const types = outputIntrospectionFile(minifyIntrospection(introspection), {
  fileType: '.d.ts',
  shouldPreprocess: true,
});
writeFileSync(TYPES, types);
