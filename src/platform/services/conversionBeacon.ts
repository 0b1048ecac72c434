import { record } from './recorder';

/** Tells advertisers' services that their visitor has done something. No service is connected in this build. */
export const sendConversionBeacon = (name: string, params: Record<string, unknown> = {}): void =>
  record('conversionBeacon', name, params);
