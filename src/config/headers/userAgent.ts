import { getCurrentLocale } from '@/config/texts/language';
import { logError } from '@/platform/debugLog';
import { device } from '@/platform/device/device';
import { deviceLanguages } from '@/platform/device/locale';
import { OS } from '@/platform/device/os';

const UNREADABLE = 'undefined';

const read = (value: () => string | undefined) => {
  try {
    return value() ?? UNREADABLE;
  } catch (error) {
    logError(error, 'User agent');
    return UNREADABLE;
  }
};

const deviceName = () =>
  OS === 'android' ? `${device.brand} ${device.model} ${device.systemBuildId()}` : device.hardwareModel;

const locale = () => (OS === 'android' ? deviceLanguages()[0] : getCurrentLocale());

export function getLdUserAgent(): string {
  const { version, buildNumber, systemName, systemVersion } = device;
  const details = [`build: ${buildNumber}`, read(deviceName), `${systemName} ${systemVersion}`, read(locale)];
  // Some phones have names that a header can't carry, and every request would fail.
  return `Lindora/${version} (${details.join('; ')})`.replace(/[^ -~]/g, '?');
}
