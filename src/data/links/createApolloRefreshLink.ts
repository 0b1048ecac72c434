import { ErrorLink } from '@apollo/client/link/error';
import { from, switchMap } from 'rxjs';
import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import { HEADER_JWT_TOKEN, OPERATION_NAME_HEADER } from '@/config/headers/names';
import { JwtTokenRefreshDocument } from '@/graphql/generated/session';
import {
  acceptRefreshedTokens,
  askForNewerTokens,
  findNewerJwt,
} from '@/state/session/acceptRefreshedTokens';
import { type AuthTokens, selectAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { LdAnalyticsDebug } from '../errors/LdAnalyticsDebug';
import { isForbidden, isUnauthorized } from '../errors/refusals';
import { createApolloAuthClient } from './createApolloAuthClient';
import type { OpenRequestScreen } from './openRequestScreen';
import { overlayHeaders } from './overlayHeaders';

interface Options {
  getGraphQlUrl: () => string;
  /** Sent with the renewal, which doesn't pass the other links. */
  getHeaders: () => HeaderMap;
  openScreen: OpenRequestScreen;
}

const BEARER = 'Bearer ';

const getTokens = () => selectAuthTokens(store.getState());

const isComplete = (tokens: AuthTokens): tokens is Required<AuthTokens> =>
  Boolean(tokens.jwtToken && tokens.refreshToken && tokens.djangoToken);

/** Renews the session when the server refuses its JWT, and sends the refused request once more. */
export function createApolloRefreshLink({ getGraphQlUrl, getHeaders, openScreen }: Options) {
  const client = createApolloAuthClient(getGraphQlUrl);

  /**
   * The last renewal, under way or done. Whoever was refused with the replaced JWT takes the new one from here:
   * a second renewal would send a used-up refresh token, for which the server ends a valid session.
   */
  let latest: { replacedJwt: string; newJwt: Promise<string> } | undefined;

  async function requestTokens(held: Required<AuthTokens>): Promise<string> {
    await askForNewerTokens();
    const newerJwt = findNewerJwt(held.jwtToken);
    if (newerJwt) return newerJwt;
    const { data } = await client.mutate({
      mutation: JwtTokenRefreshDocument,
      variables: { jwtToken: held.jwtToken, refreshToken: held.refreshToken },
      fetchPolicy: 'no-cache',
      context: { headers: { ...getHeaders(), [OPERATION_NAME_HEADER]: 'JwtTokenRefresh' } },
    });
    const { jwtToken, refreshToken } = data?.jwtTokenRefresh ?? {};
    if (!jwtToken || !refreshToken) {
      throw new Error('JWT token and refresh token are required from refresh API.');
    }
    if (!acceptRefreshedTokens(held, { ...held, jwtToken, refreshToken })) {
      throw new Error('The session ended while it was being renewed.');
    }
    return jwtToken;
  }

  function handleFailure(error: unknown, refusedJwt: string) {
    latest = undefined;
    LdAnalyticsDebug.logError(error, 'Failed to refresh the session');
    const isSessionLost = isUnauthorized(error) || isForbidden(error);
    if (isSessionLost && getTokens().jwtToken === refusedJwt) {
      openScreen('JwtTokenRefreshFailed', undefined).catch(LdAnalyticsDebug.logError);
    }
  }

  /** Nothing when there is no session to renew: somebody logged out, or in as someone else, in the meantime. */
  async function renew(refusedJwt: string): Promise<string | undefined> {
    if (latest?.replacedJwt === refusedJwt) {
      const newJwt = await latest.newJwt;
      return getTokens().jwtToken === newJwt ? newJwt : undefined;
    }
    const held = getTokens();
    if (held.jwtToken !== refusedJwt || !isComplete(held)) return findNewerJwt(refusedJwt);
    const newJwt = requestTokens(held);
    latest = { replacedJwt: refusedJwt, newJwt };
    try {
      return await newJwt;
    } catch (error) {
      handleFailure(error, refusedJwt);
      throw error;
    }
  }

  return new ErrorLink(({ error, operation, forward }) => {
    const authorization = operation.getContext().headers?.[HEADER_JWT_TOKEN];
    if (!authorization || !isUnauthorized(error)) return undefined;
    return from(renew(authorization.slice(BEARER.length))).pipe(
      switchMap((jwt) => {
        if (jwt) {
          operation.setContext(({ headers }) => ({
            headers: overlayHeaders(headers, { [HEADER_JWT_TOKEN]: BEARER + jwt }),
          }));
        }
        return forward(operation);
      }),
    );
  });
}
