import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, type GraphQLFormattedError, print } from 'graphql';
import { HEADER_JWT_TOKEN } from '@/config/headers/names';
import { Backend } from '../backend';
import type { MemoryStore } from '../memoryFile';
import { modules } from '../modules/all';

const ORIGIN = 'http://localhost:4000';

interface Answer<TData> {
  data?: TData | null;
  errors?: GraphQLFormattedError[];
}

interface Sender {
  /** Signs the request in as this seeded person: "buyer". */
  as?: string;
  jwtToken?: string;
  headers?: Record<string, string>;
}

/** The whole backend without a port: requests go straight in. */
export class TestBackend extends Backend {
  readonly reports: string[] = [];
  private readonly tokens = new Map<string, string>();

  constructor(memoryStore?: MemoryStore) {
    super(modules, undefined, memoryStore);
  }

  /** A plain request; objects go as JSON. */
  send(
    method: string,
    path: string,
    body?: object | string | Uint8Array<ArrayBuffer>,
    sender: Sender = {},
  ): Promise<Response> {
    const jwtToken = sender.jwtToken ?? (sender.as && this.jwtOf(sender.as));
    const isPlain = body === undefined || typeof body === 'string' || body instanceof Uint8Array;
    return this.handle(
      new Request(new URL(path, ORIGIN), {
        method,
        body: isPlain ? body : JSON.stringify(body),
        headers: {
          'content-type': 'application/json',
          ...(jwtToken && { [HEADER_JWT_TOKEN]: `Bearer ${jwtToken}` }),
          ...sender.headers,
        },
      }),
    );
  }

  /** One of the app's own operations, as the app sends it. */
  async ask<TData, TVariables>(
    document: TypedDocumentNode<TData, TVariables>,
    variables?: TVariables,
    sender?: Sender,
  ): Promise<Answer<TData>> {
    const body = { query: print(document), variables, operationName: nameOf(document) };
    return (await this.send('POST', '/graphql', body, sender)).json();
  }

  protected override report(line: string) {
    this.reports.push(line);
  }

  private jwtOf(account: string) {
    const known = this.tokens.get(account);
    // Tokens can have expired: a test may have moved the clock.
    if (known && this.sessions.verify(known)) return known;
    const { jwtToken } = this.sessions.start(this.world.people.named(account).id);
    this.tokens.set(account, jwtToken);
    return jwtToken;
  }
}

function nameOf({ definitions }: DocumentNode) {
  return definitions.flatMap((one) => (one.kind === 'OperationDefinition' ? (one.name?.value ?? []) : []))[0];
}
