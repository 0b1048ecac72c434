import { isForbidden } from './refusals';
import { toClientError } from './toClientError';

const NOT_FOUND = 404;

/** Whether the server has answered that there is no such thing. A request that failed otherwise can be tried again. */
export const isNotFound = (error: unknown) =>
  toClientError(error)?.graphQLErrors.some(({ extensions }) => extensions?.code === NOT_FOUND) ?? false;

/** Whether there is nothing for this person to see: it doesn't exist, or belongs to somebody else. */
export const isOutOfReach = (error: unknown) => isNotFound(error) || isForbidden(error);
