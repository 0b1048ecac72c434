import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { type ASTNode, type DocumentNode, Kind, print, visit } from 'graphql';
import { getGraphQLUrl } from '@/config/environment';
import { getLdApiHeaders } from '@/config/headers/getLdApiHeaders';
import { HEADER_JWT_TOKEN, OPERATION_NAME_HEADER } from '@/config/headers/names';
import { loadEnvironment } from '@/state/environment';
import { getRequestHeaders } from './requestHeaders';

let ahead: { body: string; asker?: string; askedAt: number; answer: Promise<Response> } | undefined;

/** After this long, as when somebody has first read what a notification was about, the answer is no longer news. */
const LASTS_MS = 60_000;

/** Queries are sent without indentation, a quarter of their size. They hold no other line breaks. */
export const printOnOneLine = (node: ASTNode) => print(node).replace(/\n\s*/g, ' ');

const typename = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } } as const;

/** The client's cache asks every record for its type. Its own function for that would bring half of the client. */
const withTypenames = (document: DocumentNode): DocumentNode =>
  visit(document, {
    SelectionSet: (node, _key, parent) =>
      parent && 'kind' in parent && parent.kind === Kind.OPERATION_DEFINITION
        ? undefined
        : { ...node, selections: [...node.selections, typename] },
  });

/**
 * Asks a question of the first screen before there is a client, or any screen. The client's own request for the same
 * gets this answer. Variables stand in the order of their declaration.
 */
export function askAhead<Data, Variables extends OperationVariables>(
  operationName: string,
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Response> {
  const query = printOnOneLine(withTypenames(document));
  const body = JSON.stringify({ operationName, variables, query });
  const headers: Record<string, string> = {
    accept: 'application/json',
    'content-type': 'application/json',
    [OPERATION_NAME_HEADER]: operationName,
    ...getRequestHeaders(),
    ...getLdApiHeaders(),
  };
  const address = getGraphQLUrl(loadEnvironment());
  const answer = fetch(address, { method: 'POST', credentials: 'omit', headers, body });
  ahead = { body, asker: headers[HEADER_JWT_TOKEN], askedAt: Date.now(), answer };
  return answer;
}

/** Sends a request, unless the same person has just made it ahead. One that has failed by then is made again. */
export const fetchUnlessAsked: typeof fetch = (address, options) => {
  if (!ahead || ahead.body !== options?.body) return fetch(address, options);
  const { answer, asker, askedAt } = ahead;
  ahead = undefined;
  const isSameAsker = (new Headers(options.headers).get(HEADER_JWT_TOKEN) ?? undefined) === asker;
  if (!isSameAsker || Date.now() - askedAt > LASTS_MS) return fetch(address, options);
  return answer.catch(() => fetch(address, options));
};
