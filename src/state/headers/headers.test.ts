import { Environment } from '@/config/environment';
import { getLdApiHeaders } from '@/config/headers/getLdApiHeaders';
import {
  HEADER_ANONYMOUS,
  HEADER_AUTH_PASS,
  HEADER_DEVICE_AD_ID,
  HEADER_DEVICE_LOCATION,
  HEADER_DO_NOT_SELL,
  HEADER_JWT_TOKEN,
  HEADER_REQUEST_ID,
  HEADER_SESSION_ID,
  HEADER_SESSION_TOKEN,
  HEADER_USER_CONTEXT,
  HEADER_USER_ID,
} from '@/config/headers/names';
import { device } from '@/platform/device/device';
import { setAdvertisingId } from '../slices/ads';
import { login, logout } from '../slices/auth';
import { setEnvironment } from '../slices/core';
import { setDeviceLocation } from '../slices/device';
import { setUserAttributes } from '../slices/experimentation';
import { store } from '../store';
import { getAdEventGatewayHeaders } from './getAdEventGatewayHeaders';
import { getLdWebHeaders } from './getLdWebHeaders';
import { getAdHeaders, getAuthnDevHeaders } from './requestHeaders';

jest.mock('@/platform/bundle/buildConfig', () => ({ Config: { SHOW_SERVER_MENU: 'true' } }));

const jwtOf = (claims: object) =>
  `header.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;

beforeEach(() => {
  store.dispatch(logout());
});

test('every request has its own id within the same session', () => {
  const [first, second] = [getLdApiHeaders(), getLdApiHeaders()];
  expect(first[HEADER_REQUEST_ID]).not.toBe(second[HEADER_REQUEST_ID]);
  expect(first[HEADER_SESSION_ID]).toBe(second[HEADER_SESSION_ID]);
});

test('pages get the session, only while there is one', () => {
  expect(Object.keys(getLdWebHeaders())).not.toContain(HEADER_JWT_TOKEN);
  store.dispatch(login({ jwtToken: 'jwt', djangoToken: 'session' }));
  expect(getLdWebHeaders()).toMatchObject({
    [HEADER_JWT_TOKEN]: 'Bearer jwt',
    [HEADER_SESSION_TOKEN]: 'session',
  });
});

test('headers hold what a request can carry', () => {
  store.dispatch(setUserAttributes({ city: 'Kraków 🏠' }));
  store.dispatch(setDeviceLocation({ latitude: 47.6, longitude: -122.3 }));
  const headers = getLdWebHeaders();
  expect(() => new Headers(headers)).not.toThrow();
  expect(JSON.parse(headers[HEADER_USER_CONTEXT] ?? '')).toEqual({ city: 'Kraków 🏠' });
  expect(JSON.parse(headers[HEADER_DEVICE_LOCATION] ?? '')).toEqual({ latitude: 47.6, longitude: -122.3 });
});

test.each([
  [Environment.Development, undefined, { [HEADER_AUTH_PASS]: '1', [HEADER_ANONYMOUS]: '1' }],
  [Environment.Development, jwtOf({ user_id: 42 }), { [HEADER_AUTH_PASS]: '1', [HEADER_USER_ID]: '42' }],
  [Environment.Development, 'damaged', { [HEADER_AUTH_PASS]: '1', [HEADER_ANONYMOUS]: '1' }],
  [Environment.Staging, jwtOf({ user_id: 42 }), {}],
  [Environment.Production, jwtOf({ user_id: 42 }), {}],
])('developer headers in %s with the token %s', (environment, jwtToken, headers) => {
  store.dispatch(setEnvironment(environment));
  store.dispatch(login({ jwtToken }));
  expect(getAuthnDevHeaders()).toEqual(headers);
});

test('the advertising id stays here for people who limit ad tracking', () => {
  store.dispatch(setAdvertisingId({ isLimitAdTrackingEnabled: false, advertisingId: 'ad-id' }));
  expect(getAdHeaders()).toEqual({ [HEADER_DO_NOT_SELL]: 'false', [HEADER_DEVICE_AD_ID]: 'ad-id' });
  store.dispatch(setAdvertisingId({ isLimitAdTrackingEnabled: true }));
  expect(getAdHeaders()).toEqual({ [HEADER_DO_NOT_SELL]: 'false' });
});

test('ad requests name each header once, in small letters', () => {
  store.dispatch(login({ jwtToken: 'jwt' }));
  const headers = getAdEventGatewayHeaders();
  expect(headers).toMatchObject({
    authorization: 'Bearer jwt',
    'user-agent': expect.stringContaining(`Lindora/${device.version}`),
  });
  expect(Object.keys(headers).filter((name) => name !== name.toLowerCase())).toEqual([]);
});
