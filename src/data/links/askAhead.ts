import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { type ASTNode, type DocumentNode, Kind, print, visit } from 'graphql';
import { getGraphQLUrl } from '@/config/environment';
import { getLdApiHeaders } from '@/config/headers/getLdApiHeaders';
import { HEADER_JWT_TOKEN, OPERATION_NAME_HEADER } from '@/config/headers/names';
import { loadEnvironment } from '@/state/environment';
import { getRequestHeaders } from './requestHeaders';

interface Ahead {
  body: string;
  asker?: string;
  askedAt: number;
  answer: Promise<Response>;
  /** What the answer holds, once it has been read. */
  data?: unknown;
}

let ahead: Ahead | undefined;

/** After this long, as when somebody has first read what a notification was about, the answer is no longer news. */
const LASTS_MS = 60_000;

/** By the name of the operation, which the client's copies of a document share: the first question is a long one. */
const printed = new WeakMap<object, string>();

/** Queries are sent without indentation, a quarter of their size. They hold no other line breaks. */
export function printOnOneLine(document: ASTNode) {
  const [operation] = document.kind === Kind.DOCUMENT ? document.definitions : [];
  const name = operation && 'name' in operation ? operation.name : undefined;
  const text = (name && printed.get(name)) ?? print(document).replace(/\n\s*/g, ' ');
  if (name) printed.set(name, text);
  return text;
}

const typename = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } } as const;

/** The client's cache asks every record for its type. Its own function for that would bring half of the client. */
const withTypenames = (document: DocumentNode): DocumentNode =>
  visit(document, {
    SelectionSet: (node, _key, parent) =>
      parent && 'kind' in parent && parent.kind === Kind.OPERATION_DEFINITION
        ? undefined
        : { ...node, selections: [...node.selections, typename] },
  });

const bodyOf = (operationName: string, document: DocumentNode, variables: OperationVariables) =>
  JSON.stringify({ operationName, variables, query: printOnOneLine(withTypenames(document)) });

/**
 * Asks a question of the first screen before there is a client, or any screen. The client's own request for the same
 * gets this answer. Variables stand in the order of their declaration.
 */
export async function askAhead<Data, Variables extends OperationVariables>(
  operationName: string,
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data | undefined> {
  const body = bodyOf(operationName, document, variables);
  const headers: Record<string, string> = {
    accept: 'application/json',
    'content-type': 'application/json',
    [OPERATION_NAME_HEADER]: operationName,
    ...getRequestHeaders(),
    ...getLdApiHeaders(),
  };
  const address = getGraphQLUrl(loadEnvironment());
  const answer = fetch(address, { method: 'POST', credentials: 'omit', headers, body });
  const question: Ahead = { body, asker: headers[HEADER_JWT_TOKEN], askedAt: Date.now(), answer };
  ahead = question;
  const { data, errors } = await (await answer).clone().json();
  if (errors) return undefined;
  question.data = data;
  return data;
}

const isFor = ({ asker, askedAt }: Ahead, caller: string | undefined) =>
  caller === asker && Date.now() - askedAt <= LASTS_MS;

/** The answer to the same question of the same person, if it is there already. It stays until it is forgotten. */
export function readAhead<Data, Variables extends OperationVariables>(
  operationName: string,
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Data | undefined {
  if (!ahead?.data || !isFor(ahead, getRequestHeaders()[HEADER_JWT_TOKEN])) return undefined;
  return ahead.body === bodyOf(operationName, document, variables) ? (ahead.data as Data) : undefined;
}

/** From now on the server is asked. */
export const forgetAhead = (): void => {
  ahead = undefined;
};

/** Sends a request, unless the same person has just made it ahead. One that has failed by then is made again. */
export const fetchUnlessAsked: typeof fetch = (address, options) => {
  if (!ahead || ahead.body !== options?.body) return fetch(address, options);
  const question = ahead;
  forgetAhead();
  const caller = new Headers(options.headers).get(HEADER_JWT_TOKEN) ?? undefined;
  return isFor(question, caller)
    ? question.answer.catch(() => fetch(address, options))
    : fetch(address, options);
};
