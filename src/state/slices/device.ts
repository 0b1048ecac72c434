import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { loadLocale } from '@/config/texts/loadLocale';
import { logError } from '@/platform/debugLog';
import { device } from '@/platform/device/device';
import { reduxStorage } from '@/platform/storage/fastStore';
import { persistRecord, type WhenStored } from '../persistence/persistRecord';
import type { RecordMembers } from '../persistence/recordText';
import { discardItem, getItem } from '../storage/jsonStorage';
import { safeJSONParse } from '../storage/safeJSONParse';
import { SecureStorage } from '../storage/secureStorage';
import { DEVICE_ID_KEY, DEVICE_LOCATION_STORAGE_KEY } from '../storage/storageKeys';

export type DeviceLocation = { latitude: number; longitude: number };

type DeviceState = { id: string; location?: DeviceLocation; locale: string; userAgent: string };

const UNKNOWN_USER_AGENT = 'unknown';

const slice = createSlice({
  name: 'device',
  initialState: (): DeviceState => ({
    id: device.uniqueId(),
    locale: loadLocale(),
    userAgent: UNKNOWN_USER_AGENT,
  }),
  reducers: {
    setDeviceLocation: (state, { payload }: PayloadAction<DeviceLocation>) => ({
      ...state,
      location: payload,
    }),
    setDeviceLocale: (state, { payload }: PayloadAction<string>) => ({ ...state, locale: payload }),
    setDeviceUserAgent: (state, { payload }: PayloadAction<string>) => ({ ...state, userAgent: payload }),
  },
  selectors: {
    selectDeviceId: (state) => state.id,
    selectDeviceLocation: (state) => state.location,
    selectDeviceLocale: (state) => state.locale,
    selectDeviceUserAgent: (state) => state.userAgent,
  },
});

export const { setDeviceLocation, setDeviceLocale, setDeviceUserAgent } = slice.actions;
export const { selectDeviceId, selectDeviceLocation, selectDeviceLocale, selectDeviceUserAgent } =
  slice.selectors;

const OLDER_RECORD = 'persist:device';

async function readOlderLocation() {
  const olderRecord = safeJSONParse<RecordMembers>(reduxStorage.getString(OLDER_RECORD));
  if (olderRecord?.location) return safeJSONParse<DeviceLocation>(olderRecord.location);
  return getItem<DeviceLocation>(DEVICE_LOCATION_STORAGE_KEY).catch(() => undefined);
}

/** The id has to stay the same for good, so the one that an older version stored wins over the platform's. */
async function migrate(
  restored: Partial<DeviceState> | undefined,
  whenStored: WhenStored,
): Promise<Partial<DeviceState>> {
  if (restored) return restored;
  const [storedId, location, userAgent] = await Promise.all([
    SecureStorage.getItem(DEVICE_ID_KEY),
    readOlderLocation(),
    device.webUserAgent().catch((error: unknown) => {
      logError(error);
      return UNKNOWN_USER_AGENT;
    }),
  ]);
  whenStored(() => {
    reduxStorage.remove(OLDER_RECORD);
    discardItem(DEVICE_LOCATION_STORAGE_KEY);
  });
  return { id: storedId ?? device.uniqueId(), location, userAgent };
}

export const deviceReducer = persistRecord<DeviceState>(
  { key: 'device', storage: SecureStorage, blacklist: ['locale'], migrate },
  slice.reducer,
);
