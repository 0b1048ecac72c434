import { device } from './deviceSource';

export { device };

export type DeviceClass = 'low' | 'medium' | 'high';

const gigabyte = 1024 ** 3;

/** Phones of the class "low" get lighter screens. What a phone reports is a little under its round number. */
export const getDeviceClass = (): DeviceClass => {
  const memory = device.totalMemory();
  if (memory < 2.5 * gigabyte) return 'low';
  return memory < 5.5 * gigabyte ? 'medium' : 'high';
};

/** The text that people see as the app's version. */
export const getVersion = (): string => device.version;

/** Tells two builds of one version apart. */
export const getBuildVersion = (): string => device.buildNumber;

export const getPowerState = () => device.powerState();

/** True while the script runs as a background task without a screen. */
export const Headless = { current: false };
