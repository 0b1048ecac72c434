import { createYoga, type Plugin } from 'graphql-yoga';
import type { RequestContext } from '../context';
import type { BackendModule, Route } from '../module';
import { queryLimits } from './queryLimits';
import { createSchema } from './schema';

/** The one address behind all of the app's operations. */
export function graphqlRoute(modules: readonly BackendModule[]): Route {
  const limits: Plugin = { onValidate: ({ addValidationRule }) => addValidationRule(queryLimits) };
  const yoga = createYoga<RequestContext>({
    schema: createSchema(modules),
    plugins: [limits],
    cors: false,
    graphiql: false,
    landingPage: false,
    logging: 'error',
  });
  return {
    method: 'POST',
    path: '/graphql',
    maxBytes: 1_000_000,
    handle: async (request, _params, context) => {
      const answer = await yoga.fetch(request, context);
      return new Response(await answer.text(), { status: answer.status, headers: [...answer.headers] });
    },
  };
}
