import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeExecutableSchema } from '@graphql-tools/schema';
import type { GraphQLFieldResolver, GraphQLSchema } from 'graphql';
import type { RequestContext } from '../context';
import { notImplemented, unauthenticated } from '../errors';
import type { BackendModule, Resolvers } from '../module';

const SCHEMA_FOLDER = join(__dirname, '../../src/graphql/schema');

/** The one operation that makes sense with a refused token. */
const RENEWAL = 'jwtTokenRefresh';

/** The app's own schema files, answered by the modules. */
export function createSchema(modules: readonly BackendModule[]): GraphQLSchema {
  const typeDefs = readdirSync(SCHEMA_FOLDER).map((file) => readFileSync(join(SCHEMA_FOLDER, file), 'utf8'));
  const schema = makeExecutableSchema<RequestContext>({
    typeDefs,
    resolvers: mergeResolvers(modules),
    resolverValidationOptions: { requireResolversToMatchSchema: 'ignore' },
  });
  for (const type of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(type?.getFields() ?? {}))
      field.resolve = guard(field.name, field.resolve);
  }
  return schema;
}

/** A refused token must not pass for "signed out", nor an operation without an answer for an empty one. */
function guard(
  operation: string,
  resolve?: GraphQLFieldResolver<unknown, RequestContext>,
): GraphQLFieldResolver<unknown, RequestContext> {
  return (source, args, context, info) => {
    if (!resolve) throw notImplemented(operation);
    if (context.tokenRefused && operation !== RENEWAL) throw unauthenticated();
    return resolve(source, args, context, info);
  };
}

function mergeResolvers(modules: readonly BackendModule[]): Resolvers {
  const merged: Resolvers = {};
  for (const { name, resolvers = {} } of modules) {
    for (const [type, fields] of Object.entries(resolvers)) {
      const known = merged[type] ?? {};
      const twice = Object.keys(fields).find((field) => field in known);
      if (twice) throw new Error(`${type}.${twice} is answered by "${name}" and by another module.`);
      merged[type] = { ...known, ...fields };
    }
  }
  return merged;
}
