// What reads our documents also prints them. Its `visit` fails where a visitor only has a `leave`, as Apollo's do.
export { Kind, OperationTypeNode, isSelectionNode, print } from '@0no-co/graphql.web';
export { BREAK, visit } from 'graphql/language/visitor.mjs';
