import * as DeviceInfo from 'react-native-device-info';

export interface PowerState {
  batteryLevel?: number;
  batteryState?: string;
  lowPowerMode?: boolean;
}

/** What the phone is; all of it can be read at any time without waiting. */
export interface Device {
  /** The same for as long as the app is installed. */
  uniqueId: () => string;
  appName: string;
  version: string;
  buildNumber: string;
  brand: string;
  model: string;
  /** The maker's name of the model, such as "iPhone7,2". */
  hardwareModel: string;
  hardware: () => string;
  systemName: string;
  systemVersion: string;
  systemBuildId: () => string;
  baseOs: () => string;
  type: string;
  isTablet: boolean;
  /** In bytes, as all memory and disk sizes. */
  totalMemory: () => number;
  usedMemory: () => number;
  /** The most that the app may use. */
  maxMemory: () => number;
  freeDisk: () => number;
  totalDisk: () => number;
  isCharging: () => boolean;
  powerState: () => PowerState;
  webUserAgent: () => Promise<string>;
}

/** Time limit for the user agent: the first start waits for it, and hidden web views are silent. */
const LONGEST_WAIT = 2000;

const webUserAgent = () =>
  new Promise<string>((resolve, reject) => {
    setTimeout(() => reject(new Error('No web view has told its name')), LONGEST_WAIT);
    DeviceInfo.getUserAgent().then(resolve, reject);
  });

export const device: Device = {
  uniqueId: DeviceInfo.getUniqueIdSync,
  appName: DeviceInfo.getApplicationName(),
  version: DeviceInfo.getVersion(),
  buildNumber: DeviceInfo.getBuildNumber(),
  brand: DeviceInfo.getBrand(),
  model: DeviceInfo.getModel(),
  hardwareModel: DeviceInfo.getDeviceId(),
  hardware: DeviceInfo.getHardwareSync,
  systemName: DeviceInfo.getSystemName(),
  systemVersion: DeviceInfo.getSystemVersion(),
  systemBuildId: DeviceInfo.getBuildIdSync,
  baseOs: DeviceInfo.getBaseOsSync,
  type: DeviceInfo.getDeviceType(),
  isTablet: DeviceInfo.isTablet(),
  totalMemory: DeviceInfo.getTotalMemorySync,
  usedMemory: DeviceInfo.getUsedMemorySync,
  maxMemory: DeviceInfo.getMaxMemorySync,
  freeDisk: DeviceInfo.getFreeDiskStorageSync,
  totalDisk: DeviceInfo.getTotalDiskCapacitySync,
  isCharging: DeviceInfo.isBatteryChargingSync,
  powerState: () => {
    const { batteryLevel, batteryState, lowPowerMode } = DeviceInfo.getPowerStateSync();
    return { batteryLevel, batteryState, lowPowerMode };
  },
  webUserAgent,
};
