import type { TypedDocumentNode } from '@apollo/client';

/**
 * Joins the definition of an operation or fragment with those of the fragments that it needs. They are shared
 * with all other documents, so that each is in the download once.
 */
export function createDocument<TData, TVariables>(
  definition: object,
  fragments: readonly TypedDocumentNode<unknown, never>[] = [],
): TypedDocumentNode<TData, TVariables> {
  return {
    kind: 'Document',
    definitions: [definition, ...fragments.map((fragment) => fragment.definitions[0])],
  } as TypedDocumentNode<TData, TVariables>;
}
