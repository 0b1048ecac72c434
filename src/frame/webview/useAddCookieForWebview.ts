import { useEffect, useState } from 'react';
import { DAY_MS } from '@/config/format/durations';
import { cookies } from '@/platform/cookies';
import { getVersion } from '@/platform/device';
import { useDeviceId } from '@/state/device';
import { useWebsiteUrl } from '@/state/environment';
import { useAuthTokens } from '@/state/session/session';

/** A page that loads a little too early is signed out; one that never loads is worse. */
const LONGEST_WAIT_MS = 1000;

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
  const [isReady, setIsReady] = useState(!isWebsite);

  useEffect(() => {
    if (!isWebsite) return undefined;
    const expires = new Date(Date.now() + DAY_MS).toISOString();
    // Android sends a secure cookie to no backend that speaks plain http.
    const secure = website.startsWith('https:');
    const set = (name: string, value: string) =>
      cookies.set(website, { name, value, expires, secure, httpOnly: true });
    const requests = [
      // The next person on the phone must not meet the last one's session.
      jwtToken ? set('jwt_token', jwtToken) : cookies.remove(website, 'jwt_token'),
      set('flavour', 'app'),
      set('DX', deviceId),
      set('app_version', getVersion()),
    ];
    const timer = setTimeout(() => setIsReady(true), LONGEST_WAIT_MS);
    Promise.allSettled(requests).then(() => setIsReady(true));
    return () => clearTimeout(timer);
  }, [isWebsite, website, jwtToken, deviceId]);

  return isReady;
}
