import Constants from 'expo-constants';
import { browserStorage } from '../storage/browserStorage';
import type { Device } from './deviceSource';
import { randomUUID } from './random';

const gigabyte = 1024 ** 3;
const storage = browserStorage(() => localStorage, 'device/');

const uniqueId = () => {
  const known = storage.getString('id');
  if (known) return known;
  const id = randomUUID();
  storage.set('id', id);
  return id;
};

/** The phone that the browser build plays. */
export const device: Device = {
  uniqueId,
  appName: 'Lindora',
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: '1',
  brand: 'Browser',
  model: 'Phone',
  hardwareModel: 'browser',
  hardware: () => 'browser',
  systemName: 'Android',
  systemVersion: '13',
  systemBuildId: () => 'browser',
  baseOs: () => '',
  type: 'Handset',
  isTablet: false,
  totalMemory: () => 8 * gigabyte,
  usedMemory: () => 0,
  maxMemory: () => gigabyte,
  freeDisk: () => 32 * gigabyte,
  totalDisk: () => 128 * gigabyte,
  isCharging: () => true,
  powerState: () => ({ batteryLevel: 1, batteryState: 'full', lowPowerMode: false }),
  webUserAgent: async () => globalThis.navigator?.userAgent ?? '',
};
