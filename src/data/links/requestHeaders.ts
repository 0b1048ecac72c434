import { getNavigationHeaders } from '@/analytics/getNavigationHeaders';
import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import {
  getAdHeaders,
  getAuthHeaders,
  getAuthnDevHeaders,
  getDeviceHeaders,
  getExperimentationHeaders,
} from '@/state/headers/requestHeaders';

/** Tells with each request who asks, on which device and from which screen. */
export const getRequestHeaders = (): HeaderMap => ({
  ...getNavigationHeaders(),
  ...getExperimentationHeaders(),
  ...getDeviceHeaders(),
  ...getAuthnDevHeaders(),
  ...getAuthHeaders(),
  ...getAdHeaders(),
});
