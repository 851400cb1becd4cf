import {
  execute,
  getOperationAST,
  GraphQLError,
  parse,
  validate,
  type DocumentNode,
} from 'graphql';
import { createHash } from 'node:crypto';
import { Refusal, type Area, type Call, type Language } from './brokerage.ts';
import { openSchema } from './schema.ts';

export interface Operation {
  query?: string;
  operationName?: string;
  variables?: Record<string, unknown>;
  extensions?: { persistedQuery?: { sha256Hash: string } };
}

/** Answers operations, whose documents may come as a hash once they are known. */
export function serveOperations(areas: Area[]) {
  const { schema, paths, asked } = openSchema(areas);
  const documents = new Map<string, DocumentNode>();

  function documentOf({ query, extensions }: Operation) {
    const hash = extensions?.persistedQuery?.sha256Hash ?? '';
    const known = documents.get(hash);
    if (known) return known;
    if (!query) {
      throw new GraphQLError('PersistedQueryNotFound', {
        extensions: { code: 'PERSISTED_QUERY_NOT_FOUND' },
      });
    }
    if (hash && createHash('sha256').update(query).digest('hex') !== hash) {
      throw new GraphQLError('The hash is not that of the query');
    }
    const document = parse(query);
    const [fault] = validate(schema, document);
    if (fault) throw fault;
    if (hash) documents.set(hash, document);
    return document;
  }

  async function answer(operation: Operation, call: Call, method?: string) {
    try {
      const document = documentOf(operation);
      const { operationName, variables: variableValues } = operation;
      const kind = getOperationAST(document, operationName)?.operation;
      if (kind === 'mutation' && method !== 'POST') {
        throw new GraphQLError('A mutation takes a POST request');
      }
      const contextValue = call;
      const options = { schema, document, operationName, variableValues, contextValue };
      const { data, errors } = await execute(options);
      return { data, errors: errors?.map((error) => told(error, call.language)) };
    } catch (error) {
      return { errors: [told(error as GraphQLError, call.language)] };
    }
  }

  return { paths, asked, answer };
}

/** An error as callers read it, with its code beside the message. */
function told(error: GraphQLError, language: Language) {
  const { path, originalError: cause = error } = error;
  if (cause instanceof Refusal) {
    return { message: cause.text[language], path, code: cause.code, metadata: cause.metadata };
  }
  if (cause instanceof GraphQLError) return { ...error.toJSON(), code: 400 };
  console.error(cause);
  return { message: 'Internal server error', path, code: 'INTERNAL_SERVER_ERROR' };
}
