import { record } from './recorder';

/** Tells advertisers' services that their visitor has done something. No service is connected in this build. */
export const sendConversionBeacon = (name: string, params: Record<string, unknown> = {}): void =>
  record('conversionBeacon', name, params);

/** Hands those services a link before it opens, as it may say which ad has led to it. */
export const processBeaconUrl = (url: string): void => record('conversionBeacon', 'processUrl', { url });
