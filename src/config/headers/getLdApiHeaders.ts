import { getLdSessionId } from '@/config/analyticsSession';
import { logError } from '@/platform/debugLog';
import { getVersion } from '@/platform/device/device';
import { randomUUID } from '@/platform/device/random';
import { getLastFocusedSearchSessionId } from './lastFocusedSearchSession';
import {
  HEADER_APP_VERSION,
  HEADER_DEVICE_TIMEZONE,
  HEADER_LAST_SEARCH_SESSION_ID,
  HEADER_REQUEST_ID,
  HEADER_SESSION_ID,
  HEADER_USER_AGENT,
} from './names';
import { getLdUserAgent } from './userAgent';

export type HeaderMap = Record<string, string>;

let userAgent: string | undefined;

/** Reading the device takes time, so requests share one reading. */
export const getHeldUserAgent = () => {
  userAgent ??= getLdUserAgent();
  return userAgent;
};

/** Goes with every request to the backend. A part that fails is left out: it must never hold a request back. */
export function getLdApiHeaders(): HeaderMap {
  const headers: HeaderMap = {};
  try {
    headers[HEADER_DEVICE_TIMEZONE] = Intl.DateTimeFormat().resolvedOptions().timeZone;
    headers[HEADER_USER_AGENT] = getHeldUserAgent();
    headers[HEADER_APP_VERSION] = getVersion();
    headers[HEADER_REQUEST_ID] = randomUUID();
    headers[HEADER_SESSION_ID] = getLdSessionId();
    const searchSessionId = getLastFocusedSearchSessionId();
    if (searchSessionId) headers[HEADER_LAST_SEARCH_SESSION_ID] = searchSessionId;
  } catch (error) {
    logError(error, 'Request headers');
  }
  return headers;
}
