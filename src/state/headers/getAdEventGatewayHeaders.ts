import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import { getLdUserAgent } from '@/config/headers/userAgent';
import { getAuthHeaders, getAuthnDevHeaders, getDeviceHeaders } from './requestHeaders';

const lowerCaseNames = (headers: HeaderMap): HeaderMap =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** For ad requests, which replace the client's headers by their own and want every name once. */
export const getAdEventGatewayHeaders = (): HeaderMap => ({
  ...lowerCaseNames(getAuthHeaders()),
  ...lowerCaseNames(getAuthnDevHeaders()),
  ...lowerCaseNames(getDeviceHeaders()),
  'user-agent': getLdUserAgent(),
});
