import {
  type DeviceLocation,
  selectDeviceId,
  selectDeviceLocale,
  selectDeviceLocation,
  selectDeviceUserAgent,
  setDeviceLocale,
  setDeviceLocation,
} from './slices/device';
import { useAppDispatch, useAppSelector } from './store';

export const useDeviceId = () => useAppSelector(selectDeviceId);

export const useDeviceUserAgent = () => useAppSelector(selectDeviceUserAgent);

/** The last known position of the device, absent while none is known, and its setter. */
export function useDeviceLocation() {
  const location = useAppSelector(selectDeviceLocation);
  const dispatch = useAppDispatch();
  return [location, (next: DeviceLocation) => dispatch(setDeviceLocation(next))] as const;
}

/** The language in which the app speaks, and its setter. */
export function useDeviceLocale() {
  const locale = useAppSelector(selectDeviceLocale);
  const dispatch = useAppDispatch();
  return [locale, (next: string) => dispatch(setDeviceLocale(next))] as const;
}
