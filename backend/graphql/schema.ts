import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeExecutableSchema } from '@graphql-tools/schema';
import {
  defaultFieldResolver,
  type GraphQLField,
  type GraphQLFieldResolver,
  type GraphQLSchema,
  getNullableType,
  isListType,
  isObjectType,
} from 'graphql';
import type { RequestContext } from '../context';
import { notImplemented, unauthenticated } from '../errors';
import type { BackendModule } from '../module';

type Field = GraphQLField<unknown, RequestContext>;
type FieldResolver = GraphQLFieldResolver<unknown, RequestContext>;

const SCHEMA_FOLDER = join(__dirname, '../../src/graphql/schema');

/** Operations allowed with a refused token: renewing it, ending its session, and closing the account once more. */
const OPEN_TO_ALL: readonly string[] = ['jwtTokenRefresh', 'logout', 'selfDeactivate', 'selfDelete'];

/** The app's own schema files, answered by the modules. */
export function createSchema(modules: readonly BackendModule[]): GraphQLSchema {
  const typeDefs = readdirSync(SCHEMA_FOLDER).map((file) => readFileSync(join(SCHEMA_FOLDER, file), 'utf8'));
  const schema = makeExecutableSchema<RequestContext>({ typeDefs, resolvers: mergeResolvers(modules) });
  const roots = [schema.getQueryType(), schema.getMutationType()];
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith('__')) continue;
    const complete = roots.includes(type) ? guardOperation : fillList;
    for (const field of Object.values(type.getFields())) field.resolve = complete(field);
  }
  return schema;
}

/** A refused token must not pass for "signed out", nor an operation without an answer for an empty one. */
function guardOperation({ name, resolve }: Field): FieldResolver {
  return (source, args, context, info) => {
    if (!resolve) throw notImplemented(name);
    if (context.tokenRefused && !OPEN_TO_ALL.includes(name)) throw unauthenticated();
    return resolve(source, args, context, info);
  };
}

/** Lists that nobody has filled are empty: the app never meets one that is null. */
function fillList({ type, resolve }: Field): FieldResolver | undefined {
  if (resolve || !isListType(getNullableType(type))) return resolve;
  return (...call) => defaultFieldResolver(...call) ?? [];
}

function mergeResolvers(modules: readonly BackendModule[]) {
  const merged: Record<string, Record<string, unknown>> = {};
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
