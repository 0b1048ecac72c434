import { toClientError } from '@/data/errors/toClientError';

const FORBIDDEN = 403;
const GONE = 410;

/** The user may not see the conversation any more, or it is no longer there. */
export function isUnavailableDiscussion(error: unknown): boolean {
  const code = Number(toClientError(error)?.graphQLErrors[0]?.extensions?.code);
  return code === FORBIDDEN || code === GONE;
}
