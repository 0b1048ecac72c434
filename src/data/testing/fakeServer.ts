import type { TypedDocumentNode } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities/internal';
import { safeJSONParse } from '@/state/storage/safeJSONParse';
import { answerQuery } from './answerQuery';

export interface FakeRequest {
  operationName: string;
  variables: Record<string, unknown>;
  /** Names in small letters. */
  headers: Record<string, string | undefined>;
}

interface Page {
  status: number;
  contentType: string;
  body: string;
}

type Answer = object | Page;

type Handler = (request: FakeRequest) => Answer | Promise<Answer>;

/** Names only what a test is about; the schema gives the rest. */
export type Known<Data> = Data extends readonly (infer Item)[]
  ? Known<Item>[]
  : Data extends object
    ? { [Name in keyof Data]?: Known<Data[Name]> }
    : Data;

type Reply<Data> = Known<Data> | ReturnType<typeof refusal>;

type Replies<Data, Variables> = (variables: Variables) => Reply<Data> | Promise<Reply<Data>>;

const isPage = (answer: Answer): answer is Page => 'body' in answer;

const asJson = (answer: object): Page => ({
  status: 200,
  contentType: 'application/json; charset=utf-8',
  body: JSON.stringify(answer),
});

export const refusal = (code: string | number, message = 'Refused', exception?: object) => ({
  errors: [{ message, extensions: { code, exception } }],
});

const untilAborted = (signal: AbortSignal | null | undefined) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
  });

/**
 * Stands behind `fetch` and answers operations by name, so that tests send requests through everything that lies
 * above the wire. Operations without a handler find no connection.
 */
export function installFakeServer() {
  const requests: FakeRequest[] = [];
  const handlers: Record<string, Handler> = {};

  global.fetch = async (_url, init) => {
    const { operationName, variables } = safeJSONParse<FakeRequest>(String(init?.body)) ?? {};
    const headers = Object.entries({ ...init?.headers }).map(([name, value]) => [name.toLowerCase(), value]);
    const request = {
      operationName: operationName ?? '',
      variables: variables ?? {},
      headers: Object.fromEntries(headers),
    };
    requests.push(request);
    const handler = handlers[request.operationName];
    if (!handler) throw new TypeError('Network request failed');
    const answer = await Promise.race([handler(request), untilAborted(init?.signal)]);
    const { status, contentType, body } = isPage(answer) ? answer : asJson(answer);
    return new Response(body, { status, headers: { 'content-type': contentType } });
  };

  return {
    requests,
    handlers,
    /** Answers an operation from the schema, also with what `refusal` makes. */
    answer<Data extends object, Variables>(
      document: TypedDocumentNode<Data, Variables>,
      reply: Known<Data> | Replies<Data, Variables>,
    ) {
      handlers[getOperationName(document, '')] = async ({ variables }) => {
        const known: object = await (reply instanceof Function ? reply(variables as Variables) : reply);
        return 'errors' in known ? known : answerQuery(document, known, variables);
      };
    },
    /** Keeps requests of an operation waiting. What it returns answers the next one, also if that is yet to arrive. */
    hold(operationName: string) {
      const waiting: ((answer: Answer) => void)[] = [];
      const early: Answer[] = [];
      handlers[operationName] = () => early.shift() ?? new Promise((resolve) => waiting.push(resolve));
      return (answer: Answer) => {
        const resolve = waiting.shift();
        if (resolve) resolve(answer);
        else early.push(answer);
      };
    },
    forget() {
      requests.length = 0;
      for (const name of Object.keys(handlers)) delete handlers[name];
    },
    /** The requests of one operation, in the order of their arrival. */
    sent: (name: string) => requests.filter(({ operationName }) => operationName === name),
  };
}
