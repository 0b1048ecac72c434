import { getHeldUserAgent, getLdApiHeaders, type HeaderMap } from '@/config/headers/getLdApiHeaders';
import { HEADER_WEB_USER_AGENT } from '@/config/headers/names';
import { getAuthHeaders, getDeviceHeaders, getExperimentationHeaders } from './requestHeaders';

/** For pages of the marketplace in a web view and for plain requests to its backend. They carry the session. */
export const getLdWebHeaders = (): HeaderMap => ({
  ...getLdApiHeaders(),
  ...getDeviceHeaders(),
  ...getExperimentationHeaders(),
  ...getAuthHeaders(),
  [HEADER_WEB_USER_AGENT]: getHeldUserAgent(),
});
