import { Environment } from '@/config/environment';
import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import {
  HEADER_ANONYMOUS,
  HEADER_AUTH_PASS,
  HEADER_DEVICE_AD_ID,
  HEADER_DEVICE_BING_CLIENT_ID,
  HEADER_DEVICE_LOCATION,
  HEADER_DEVICE_TOKEN,
  HEADER_DO_NOT_SELL,
  HEADER_JWT_TOKEN,
  HEADER_SESSION_TOKEN,
  HEADER_USER_CONTEXT,
  HEADER_USER_ID,
} from '@/config/headers/names';
import { loadEnvironment } from '../environment';
import { readJwtUserId } from '../session/readJwtUserId';
import { selectAdvertisingInfo, selectDoNotSellMyData } from '../slices/ads';
import { selectAuthTokens } from '../slices/auth';
import { selectDeviceId, selectDeviceLocation } from '../slices/device';
import { selectExperimentationUserAttributes } from '../slices/experimentation';
import { store } from '../store';

/** A header takes ASCII only, and one other character fails the whole request. */
const headerJson = (value: unknown) =>
  JSON.stringify(value).replace(
    /[^ -~]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/**
 * All of these read the store when they are called. Ask for them at each request: headers kept from earlier
 * would send the first request after a sign-in signed out.
 */
export function getAuthHeaders(): HeaderMap {
  const { jwtToken, djangoToken } = selectAuthTokens(store.getState());
  return {
    ...(jwtToken && { [HEADER_JWT_TOKEN]: `Bearer ${jwtToken}` }),
    ...(djangoToken && { [HEADER_SESSION_TOKEN]: djangoToken }),
  };
}

export function getDeviceHeaders(): HeaderMap {
  const state = store.getState();
  const id = selectDeviceId(state);
  const location = selectDeviceLocation(state);
  return {
    ...(id && { [HEADER_DEVICE_TOKEN]: id }),
    ...(location && { [HEADER_DEVICE_LOCATION]: headerJson(location) }),
  };
}

export const getExperimentationHeaders = (): HeaderMap => ({
  [HEADER_USER_CONTEXT]: headerJson(selectExperimentationUserAttributes(store.getState())),
});

export function getAdHeaders(): HeaderMap {
  const state = store.getState();
  const { isLimitAdTrackingEnabled, advertisingId, bingClientId } = selectAdvertisingInfo(state);
  return {
    [HEADER_DO_NOT_SELL]: String(selectDoNotSellMyData(state)),
    ...(advertisingId && !isLimitAdTrackingEnabled && { [HEADER_DEVICE_AD_ID]: advertisingId }),
    ...(bingClientId && { [HEADER_DEVICE_BING_CLIENT_ID]: bingClientId }),
  };
}

/** Lets a developer's backend know the user without checking their token. Never sent anywhere else. */
export function getAuthnDevHeaders(): HeaderMap {
  if (loadEnvironment() !== Environment.Development) return {};
  const { jwtToken } = selectAuthTokens(store.getState());
  const userId = jwtToken && readJwtUserId(jwtToken);
  return {
    [HEADER_AUTH_PASS]: '1',
    ...(userId ? { [HEADER_USER_ID]: userId } : { [HEADER_ANONYMOUS]: '1' }),
  };
}
