import { readdirSync, readFileSync } from 'node:fs';
import type { DocumentNode } from 'graphql';
import { buildSchema, executeSync } from 'graphql';
import { apolloCache } from '../cache/apolloCache';

const folder = 'src/graphql/schema/';
let schema: ReturnType<typeof buildSchema> | undefined;

/** What the server would answer to a query if it knew only `data`: all else that the query selects is null. */
export function answerQuery(
  document: DocumentNode,
  data: object,
  variableValues: Record<string, unknown> = {},
) {
  schema ??= buildSchema(
    readdirSync(folder)
      .map((file) => readFileSync(folder + file, 'utf8'))
      .join('\n'),
  );
  const result = executeSync({
    schema,
    document: apolloCache.transformDocument(document),
    rootValue: data,
    variableValues,
  });
  if (result.errors) throw result.errors[0];
  return result;
}
