import { initGraphQLTada } from 'gql.tada';
import type { DocumentNode } from 'graphql';
import type { introspection } from './schema.types';

/** Types a document from the server's schema, at the place where it stands. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: {
    Account: string;
    // A server may list coins that this build doesn't know yet.
    AllCurrency: string;
    CryptoCurrency: string;
    Email: string;
    NumberString: string;
    Phone: string;
    Time: number | string;
  };
}>();

export type { ResultOf, VariablesOf } from 'gql.tada';

/** An amount with its unit, for documents to spread. */
export const AMOUNT = graphql(`
  fragment Amount on CurrencyAmount @_unmask {
    currency
    value
    precision
  }
`);

const copies = new WeakMap<DocumentNode, Map<string, DocumentNode>>();

/**
 * The same document under another operation name. It is made once per name and member: watched queries know a document
 * by its identity, and what one has heard stays with it.
 */
export function named<Document extends DocumentNode>(
  document: Document,
  name: string,
  member = '',
): Document {
  const known = copies.get(document) ?? new Map<string, DocumentNode>();
  copies.set(document, known);
  const key = `${name} ${member}`;
  const copy = known.get(key) ?? {
    ...document,
    definitions: document.definitions.map((definition) =>
      definition.kind === 'OperationDefinition'
        ? { ...definition, name: { kind: 'Name', value: name } }
        : definition,
    ),
  };
  known.set(key, copy);
  return copy as Document;
}
