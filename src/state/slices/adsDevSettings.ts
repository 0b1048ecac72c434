import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { randomUUID } from '@/platform/device/random';

export enum NimbusVideoAdsOverrideState {
  disabled = 'DISABLED',
  forceVideoAds = 'FORCE_VIDEO_ADS',
  control = 'CONTROL',
}

export type AdEvent = {
  eventId: string;
  adId: string;
  adNetwork: string;
  eventType: string;
  timestamp: string;
  errorMessage?: string;
};

type TrackedAdEvent = Omit<AdEvent, 'eventId' | 'timestamp'>;

const initialSwitches = {
  enableAdEventTracking: false,
  showAdNetworkBorder: false,
  showFloatingGoogleButton: false,
  logAdEventAnalyticsToConsole: false,
  disableNimbus: false,
  disableAmazon: false,
  disableTestAds: false,
  metaOnly: false,
  enableAdDebugGesture: false,
};

export type AdsDevSwitch = keyof typeof initialSwitches;

/** Test ad units in place of those that the backend names. */
export type TestAdUnits = {
  errorAdUnit?: string;
  bannerAdUnitOverride?: string;
  mrecAdUnitOverride?: string;
  interstitialAdUnitOverride?: string;
  /** Forms of direct-sold ads beside those that the backend names, with commas between them. */
  customNativeFormatIds?: string;
};

type AdsDevSettingsState = typeof initialSwitches & {
  adsTestPayload: TestAdUnits;
  overrideNimbusVideoAds?: NimbusVideoAdsOverrideState;
  /** Ad events, newest first. */
  adEvents: AdEvent[];
};

const initialState: AdsDevSettingsState = { ...initialSwitches, adsTestPayload: {}, adEvents: [] };

const MOST_EVENTS = 1000;

/** As "2025-01-05 13:30:00", on the phone's clock. */
const localTime = () => {
  const now = new Date();
  const shifted = new Date(now.getTime() - now.getTimezoneOffset() * 60_000);
  return shifted.toISOString().slice(0, 19).replace('T', ' ');
};

const slice = createSlice({
  name: 'adsDevSettings',
  initialState,
  reducers: {
    setAdsDevSwitch(state, { payload }: PayloadAction<{ name: AdsDevSwitch; isOn: boolean }>) {
      state[payload.name] = payload.isOn;
    },
    setOverrideNimbusVideoAds(state, { payload }: PayloadAction<NimbusVideoAdsOverrideState | undefined>) {
      state.overrideNimbusVideoAds = payload;
    },
    setTestAdUnits(state, { payload }: PayloadAction<TestAdUnits>) {
      state.adsTestPayload = { ...state.adsTestPayload, ...payload };
    },
    trackAdEvent: {
      prepare: ({ errorMessage, ...event }: TrackedAdEvent) => ({
        payload: {
          eventId: randomUUID(),
          ...event,
          timestamp: localTime(),
          ...(errorMessage && { errorMessage }),
        },
      }),
      reducer: (state, { payload }: PayloadAction<AdEvent>) =>
        state.enableAdEventTracking
          ? { ...state, adEvents: [payload, ...state.adEvents.slice(0, MOST_EVENTS - 1)] }
          : state,
    },
    clearAdEvents(state) {
      state.adEvents = [];
    },
  },
  selectors: {
    selectAdsDevSettings: (state) => state,
    selectAdEvents: (state) => state.adEvents,
    selectShowAdNetworkBorder: (state) => state.showAdNetworkBorder,
    selectShowFloatingGoogleButton: (state) => state.showFloatingGoogleButton,
    selectLogAdEventAnalyticsToConsole: (state) => state.logAdEventAnalyticsToConsole,
    selectOverrideNimbusVideoAds: (state) => state.overrideNimbusVideoAds,
  },
});

export const { setAdsDevSwitch, setOverrideNimbusVideoAds, setTestAdUnits, trackAdEvent, clearAdEvents } =
  slice.actions;
export const {
  selectAdsDevSettings,
  selectAdEvents,
  selectShowAdNetworkBorder,
  selectShowFloatingGoogleButton,
  selectLogAdEventAnalyticsToConsole,
  selectOverrideNimbusVideoAds,
} = slice.selectors;
export const adsDevSettingsReducer = slice.reducer;
