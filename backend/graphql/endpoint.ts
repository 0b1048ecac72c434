import { GraphQLError } from 'graphql';
import { createYoga, type Plugin } from 'graphql-yoga';
import type { RequestContext } from '../context';
import { disturb } from '../dev/disturbances';
import { serverFault } from '../errors';
import { readJson } from '../http/readJson';
import type { BackendModule, Route } from '../module';
import { reportFault } from '../reportFault';
import { queryLimits } from './queryLimits';
import { refusalsIn } from './refusalsIn';
import { createSchema } from './schema';

/** The one address behind all of the app's operations. Refusals are reported in a line each. */
export function graphqlRoute(modules: readonly BackendModule[], report: (line: string) => void): Route {
  const limits: Plugin = { onValidate: ({ addValidationRule }) => addValidationRule(queryLimits) };
  const yoga = createYoga<RequestContext>({
    schema: createSchema(modules),
    plugins: [limits],
    cors: false,
    graphiql: false,
    landingPage: false,
    logging: false,
    maskedErrors: { maskError },
    // Request bodies are limited by the server already.
    maxRequestBodySize: false,
  });
  return {
    method: 'POST',
    path: '/graphql',
    maxBytes: 1_000_000,
    handle: async (request, _params, context) => {
      const operation = await readOperationName(request.clone());
      const answer = (await disturb(context, operation)) ?? (await yoga.fetch(request, context));
      const text = await answer.text();
      for (const code of refusalsIn(text)) report(`${operation || 'An operation'} was refused: ${code}`);
      return new Response(text, { status: answer.status, headers: [...answer.headers] });
    },
  };
}

/** The caller learns what a resolver refuses, and nothing about its faults. */
function maskError(error: unknown): Error {
  const cause = error instanceof GraphQLError ? error.originalError : error;
  if (error instanceof GraphQLError && (!cause || cause instanceof GraphQLError)) return error;
  reportFault(cause);
  return serverFault();
}

/** The remote configuration is asked for without `operationName`: there the document itself has to tell. */
async function readOperationName(request: Request): Promise<string> {
  const { operationName, query } = await readJson(request);
  return typeof operationName === 'string'
    ? operationName
    : (/\b(?:query|mutation)\s+(\w+)/.exec(String(query))?.[1] ?? '');
}
