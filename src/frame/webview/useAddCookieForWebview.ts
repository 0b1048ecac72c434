import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { DAY_MS } from '@/config/format/durations';
import { GetUnreadAlertCountDocument } from '@/graphql/generated/inbox';
import { getVersion } from '@/platform/device/device';
import { cookies } from '@/platform/network/cookies';
import { useDeviceId } from '@/state/device';
import { useWebsiteUrl } from '@/state/environment';
import { useAuthTokens } from '@/state/session/session';

/**
 * Longest wait for the renewal, and then for the cookie, which browsers get over the network as well: a page that
 * loads too early is signed out; one that never loads is worse.
 */
const LONGEST_WAIT_MS = 5000;

const originOf = (url: string) => /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();

/**
 * Carries the session over to the marketplace's own website; pages elsewhere learn nothing of it. Answers whether
 * the page may load.
 */
export function useAddCookieForWebview({ url }: { url: string }): boolean {
  const website = useWebsiteUrl();
  const { jwtToken } = useAuthTokens();
  const deviceId = useDeviceId();
  const isWebsite = originOf(url) === originOf(website);
  const isRenewed = useRenewedSession(isWebsite && jwtToken !== undefined);
  const [isReady, setIsReady] = useState(!isWebsite);

  useEffect(() => {
    if (!isWebsite || !isRenewed) return undefined;
    const expires = new Date(Date.now() + DAY_MS).toISOString();
    // Secure cookies aren't sent by Android to a backend that speaks plain http.
    const secure = website.startsWith('https:');
    const set = (name: string, value: string) =>
      cookies.set(website, { name, value, expires, secure, httpOnly: true });
    const requests = [
      // Cookie removed after a log-out: the next person on the phone must not get the last one's session.
      jwtToken ? set('jwt_token', jwtToken) : cookies.remove(website, 'jwt_token'),
      set('flavour', 'app'),
      set('DX', deviceId),
      set('app_version', getVersion()),
    ];
    const timer = setTimeout(() => setIsReady(true), LONGEST_WAIT_MS);
    Promise.allSettled(requests).then(() => setIsReady(true));
    return () => clearTimeout(timer);
  }, [isWebsite, isRenewed, website, jwtToken, deviceId]);

  return isReady;
}

/**
 * The website can't renew a session whose token has run out. Any request that needs the session does; answers
 * whether that is over.
 */
function useRenewedSession(isNeeded: boolean): boolean {
  const client = useApolloClient();
  const [isRenewed, setIsRenewed] = useState(!isNeeded);
  useEffect(() => {
    if (isRenewed) return undefined;
    const finish = () => setIsRenewed(true);
    const timer = setTimeout(finish, LONGEST_WAIT_MS);
    const query = {
      query: GetUnreadAlertCountDocument,
      fetchPolicy: 'network-only',
      // Requests that are under way already may have passed with the old token.
      context: { queryDeduplication: false },
    } as const;
    client.query(query).then(finish, finish);
    return () => clearTimeout(timer);
  }, [client, isRenewed]);
  return isRenewed;
}
