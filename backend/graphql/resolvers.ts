import type { GraphQLResolveInfo } from 'graphql';
import type { FieldArguments, ObjectTypes } from '@/graphql/generated/resolverTypes';
import type { RequestContext } from '../context';
import type { Records } from './records';

/**
 * What a module answers, by type and field. Arguments and answers follow the schema, so that none of them is
 * written down by hand: `archiveChats: (_, { ids }, context) => …`.
 */
export type Resolvers = { [Type in keyof ObjectTypes]?: TypeResolvers<Type> };

type TypeResolvers<Type extends keyof ObjectTypes> = {
  [Field in Exclude<keyof ObjectTypes[Type], '__typename'>]?: (
    parent: Parent<Type>,
    args: ArgumentsOf<Type, Field>,
    context: RequestContext,
    info: GraphQLResolveInfo,
  ) => Answer<ObjectTypes[Type][Field]> | Promise<Answer<ObjectTypes[Type][Field]>>;
};

type Parent<Type> = Type extends keyof Records
  ? Records[Type]
  : Type extends keyof ObjectTypes
    ? ObjectTypes[Type]
    : never;

type ArgumentsOf<Type, Field> = Type extends keyof FieldArguments
  ? Field extends keyof FieldArguments[Type]
    ? FieldArguments[Type][Field]
    : Record<string, never>
  : Record<string, never>;

/** What a helper gives back that makes a part of an answer: `function describe(order: Order): Answered<'Order'>`. */
export type Answered<Type extends keyof ObjectTypes> = Answer<ObjectTypes[Type]>;

/** A type with a record is answered with that; of others, fields that may be null can be left out. */
type Answer<T> = T extends null | undefined
  ? null | undefined
  : T extends readonly (infer Entry)[]
    ? readonly Answer<Entry>[]
    : T extends { __typename?: infer Name }
      ? Name extends keyof Records
        ? Records[Name]
        : { [Field in keyof T]: Answer<T[Field]> }
      : T extends object
        ? { __typename: keyof ObjectTypes }
        : T;
