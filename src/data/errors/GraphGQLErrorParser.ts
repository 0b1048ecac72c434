import type { GraphQLFormattedError } from 'graphql';
import type { LDException } from './LDException';
import { getServerError, type ServerError } from './serverError';
import { toClientError } from './toClientError';

type Fields = { [K in keyof LDException]: LDException[K] | null };

/** Empty fields are left out, so that the defaults show when the record is laid over them. */
const withoutEmpty = (fields: Fields): LDException =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined && value !== null));

function readServerError(originalError: ServerError, message: string): Fields {
  const { error } = originalError;
  const context = error?.context;
  return {
    title: error?.title || context?.title,
    message: error?.description || context?.message || message,
    code: error?.error_code,
    httpStatusCode: originalError.code,
    challengeId: originalError.challengeId ?? originalError.challenge_id ?? error?.challengeId,
    icon: context?.icon,
    dismissible: context?.dismissible,
    actions: context?.actions?.map(({ label, action_path: actionPath, icon }) => ({
      label,
      actionPath,
      icon,
    })),
  };
}

function readGraphQLError(error: GraphQLFormattedError): LDException {
  const serverError = getServerError(error);
  // Error messages that come without a record of the server are meant for developers.
  const fields = serverError ? readServerError(serverError, error.message) : {};
  const code = error.extensions?.code;
  return withoutEmpty({ ...fields, code: fields.code || (code ? String(code) : undefined) });
}

/**
 * What the server said about a failed request, as far as it said anything. Takes whatever the GraphQL client fails
 * with, or a record with only `graphQLErrors`.
 */
export function GraphGQLErrorParser(error: unknown): LDException {
  const errors = toClientError(error)?.graphQLErrors ?? [];
  const telling = errors.find((candidate) => getServerError(candidate)) ?? errors[0];
  return telling ? readGraphQLError(telling) : {};
}

/** The fields that are laid over the default texts of an error view. */
export function transformApolloError(error: unknown): LDException {
  const { title, message, icon, actions, dismissible } = GraphGQLErrorParser(error);
  return withoutEmpty({ title, message, icon, actions, dismissible });
}
