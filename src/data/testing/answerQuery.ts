import { readdirSync, readFileSync } from 'node:fs';
import {
  buildSchema,
  type DocumentNode,
  executeSync,
  type GraphQLFieldResolver,
  type GraphQLOutputType,
  type GraphQLSchema,
  isAbstractType,
  isEnumType,
  isListType,
  isNonNullType,
  isScalarType,
} from 'graphql';
import { apolloCache } from '../cache/apolloCache';

const folder = 'src/graphql/schema/';
let schema: GraphQLSchema | undefined;

function readSchema() {
  const files = readdirSync(folder).map((file) => readFileSync(folder + file, 'utf8'));
  schema = buildSchema(files.join('\n'));
  return schema;
}

const scalars: Record<string, unknown> = { Int: 0, Float: 0, Boolean: false };
let lastId = 0;

/** What stands where the schema allows no null and the test is silent. */
function fill(type: GraphQLOutputType, knownSchema: GraphQLSchema): unknown {
  if (isListType(type)) return [];
  if (isEnumType(type)) return type.getValues()[0]?.value;
  if (isAbstractType(type)) return { __typename: knownSchema.getPossibleTypes(type)[0]?.name };
  if (!isScalarType(type)) return {};
  lastId += 1;
  return type.name === 'ID' ? `id-${lastId}` : (scalars[type.name] ?? '');
}

const resolveField: GraphQLFieldResolver<Record<string, unknown> | undefined, unknown> = (
  source,
  _args,
  _context,
  { path, fieldName, returnType, schema: knownSchema },
) => {
  const value = source?.[path.key] ?? source?.[fieldName];
  if (value !== undefined && value !== null) return value;
  return isNonNullType(returnType) ? fill(returnType.ofType, knownSchema) : null;
};

/** What the server would answer if it knew only `data`: all else that the document selects is null or empty. */
export function answerQuery(
  document: DocumentNode,
  data: object,
  variableValues: Record<string, unknown> = {},
) {
  const result = executeSync({
    schema: schema ?? readSchema(),
    document: apolloCache.transformDocument(document),
    rootValue: data,
    variableValues,
    fieldResolver: resolveField,
  });
  if (result.errors) throw result.errors[0];
  return result;
}
