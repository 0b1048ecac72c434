import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { reduxStorage } from '@/platform/storage/fastStore';
import { persistRecord } from '../persistence/persistRecord';
import type { RecordMembers } from '../persistence/recordText';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { getItem } from '../storage/jsonStorage';
import { safeJSONParse } from '../storage/safeJSONParse';
import { ADS_PREFERENCES, BING_CLIENT_ID_STORAGE_KEY } from '../storage/storageKeys';

type AdvertisingInfo = { isLimitAdTrackingEnabled: boolean; advertisingId?: string; bingClientId?: string };

export type OptOuts = { doNotSellMyData: boolean; doNotUsePPID: boolean };

type AdsState = {
  doNotSellMyData: boolean;
  /** The person opted out of the publisher-provided id. */
  doNotUsePPID: boolean;
  /** What somebody has chosen without a connection. It goes before what the server says of them. */
  unsentOptOuts?: OptOuts & { userId: string };
  advertisingInfo: AdvertisingInfo;
};

const initialState: AdsState = {
  doNotSellMyData: false,
  doNotUsePPID: false,
  advertisingInfo: { isLimitAdTrackingEnabled: false },
};

const slice = createSlice({
  name: 'ads',
  initialState,
  reducers: {
    setDoNotSellMyData(state, { payload }: PayloadAction<boolean>) {
      state.doNotSellMyData = payload;
    },
    setDoNotUsePPID(state, { payload }: PayloadAction<boolean>) {
      state.doNotUsePPID = payload;
    },
    setUnsentOptOuts(state, { payload }: PayloadAction<AdsState['unsentOptOuts']>) {
      state.unsentOptOuts = payload;
    },
    setAdvertisingId(state, { payload }: PayloadAction<Partial<AdvertisingInfo>>) {
      state.advertisingInfo = { ...state.advertisingInfo, ...payload };
    },
    setBingId(state, { payload }: PayloadAction<string | undefined>) {
      state.advertisingInfo.bingClientId = payload;
    },
  },
  selectors: {
    selectDoNotSellMyData: (state) => state.doNotSellMyData,
    selectDoNotUsePPID: (state) => state.doNotUsePPID,
    selectUnsentOptOuts: (state) => state.unsentOptOuts,
    selectAdvertisingInfo: (state) => state.advertisingInfo,
  },
});

export const { setDoNotSellMyData, setDoNotUsePPID, setUnsentOptOuts, setAdvertisingId, setBingId } =
  slice.actions;
export const { selectDoNotSellMyData, selectDoNotUsePPID, selectUnsentOptOuts, selectAdvertisingInfo } =
  slice.selectors;

type OlderPreferences = { optOutCCPA?: boolean; optOutPPID?: boolean };

async function migrate(restored?: Partial<AdsState>): Promise<Partial<AdsState>> {
  // A record without `doNotSellMyData` was written in a run that couldn't read the older one.
  if (restored?.doNotSellMyData !== undefined) return restored;

  // The root record is read before anything is awaited: it is rewritten without its former ads member.
  const rootRecord = safeJSONParse<RecordMembers>(reduxStorage.getString('persist:root'));
  const older = safeJSONParse<Partial<AdsState>>(rootRecord?.ads);
  const [bingClientId, preferences] = await Promise.all([
    getItem<string>(BING_CLIENT_ID_STORAGE_KEY).catch(() => undefined),
    getItem<OlderPreferences>(ADS_PREFERENCES),
  ]);
  return {
    doNotSellMyData: older?.doNotSellMyData ?? preferences?.optOutCCPA ?? false,
    doNotUsePPID: older?.doNotUsePPID ?? preferences?.optOutPPID ?? false,
    advertisingInfo: { ...initialState.advertisingInfo, bingClientId },
    ...restored,
  };
}

export const adsReducer = persistRecord<AdsState>(
  { key: 'ads', storage: fastRecordStorage, version: 1, migrate },
  slice.reducer,
);
