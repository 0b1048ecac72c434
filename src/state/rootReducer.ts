import { combineReducers } from '@reduxjs/toolkit';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import { migrateFromAsyncStorage } from './persistence/migrateFromAsyncStorage';
import { persistRecord, type WhenStored } from './persistence/persistRecord';
import { adsReducer } from './slices/ads';
import { adsDevSettingsReducer } from './slices/adsDevSettings';
import { analyticsReducer } from './slices/analytics';
import { authReducer } from './slices/auth';
import { browseReducer } from './slices/browse';
import { communityReducer } from './slices/community';
import { coreReducer } from './slices/core';
import { couponsReducer } from './slices/coupons';
import { dealsReducer } from './slices/deals';
import { deviceReducer } from './slices/device';
import { devSettingsReducer } from './slices/devSettings';
import { experimentationReducer } from './slices/experimentation';
import { exposureTrackingReducer } from './slices/exposureTracking';
import { feedDebugReducer } from './slices/feedDebug';
import { feedFiltersReducer } from './slices/feedFilters';
import { instrumentationReducer } from './slices/instrumentation';
import { jobsReducer } from './slices/jobs';
import { localEventsReducer } from './slices/localEvents';
import { localLeaderboardReducer } from './slices/localLeaderboard';
import { localNewsReducer } from './slices/localNews';
import { messagesReducer } from './slices/messages';
import { microProfilesReducer } from './slices/microProfiles';
import { myListingsReducer } from './slices/myListings';
import { navigationReducer } from './slices/navigation';
import { networkReducer } from './slices/network';
import { onboardingReducer } from './slices/onboarding';
import { performanceReducer } from './slices/performance';
import { postFlowPhoenixReducer } from './slices/postFlowPhoenix';
import { premiumReducer } from './slices/premium';
import { pushNotificationPermissionsReducer } from './slices/pushNotificationPermissions';
import { realtimeReducer } from './slices/realtime';
import { rentalsReducer } from './slices/rentals';
import { searchReducer } from './slices/search';
import { servicePostingReducer } from './slices/servicePosting';
import { loadTheme, themeReducer } from './slices/theme';
import { unfinishedFormsReducer } from './slices/unfinishedForms';
import { fastRecordStorage } from './storage/fastRecordStorage';

export const reducer = combineReducers({
  ads: adsReducer,
  adsDevSettings: adsDevSettingsReducer,
  analytics: analyticsReducer,
  auth: authReducer,
  browse: browseReducer,
  community: communityReducer,
  core: coreReducer,
  coupons: couponsReducer,
  deals: dealsReducer,
  device: deviceReducer,
  devSettings: devSettingsReducer,
  experimentation: experimentationReducer,
  exposureTracking: exposureTrackingReducer,
  feedDebug: feedDebugReducer,
  feedFilters: feedFiltersReducer,
  instrumentation: instrumentationReducer,
  jobs: jobsReducer,
  localEvents: localEventsReducer,
  localLeaderboard: localLeaderboardReducer,
  localNews: localNewsReducer,
  messages: messagesReducer,
  microProfiles: microProfilesReducer,
  myListings: myListingsReducer,
  navigation: navigationReducer,
  network: networkReducer,
  onboarding: onboardingReducer,
  performance: performanceReducer,
  postFlowPhoenix: postFlowPhoenixReducer,
  premium: premiumReducer,
  pushNotificationPermissions: pushNotificationPermissionsReducer,
  realtime: realtimeReducer,
  rentals: rentalsReducer,
  search: searchReducer,
  servicePosting: servicePostingReducer,
  theme: themeReducer,
  unfinishedForms: unfinishedFormsReducer,
});

type State = ReturnType<typeof reducer>;

/** Slices that survive a restart without a record of their own. */
const rootRecordSlices: (keyof State)[] = [
  'adsDevSettings',
  'coupons',
  'deals',
  'devSettings',
  'exposureTracking',
  'localEvents',
  'localNews',
  'postFlowPhoenix',
  'pushNotificationPermissions',
  'rentals',
  'servicePosting',
  'theme',
  'unfinishedForms',
];

/**
 * Older root records also hold slices that have records of their own by now; restored from here, their
 * former values would replace the current ones.
 */
const ownSlicesOnly = (state: Partial<State>): Partial<State> =>
  Object.fromEntries(rootRecordSlices.flatMap((key) => (key in state ? [[key, state[key]]] : [])));

async function migrations(
  restored: Partial<State> | undefined,
  whenStored: WhenStored,
): Promise<Partial<State> | undefined> {
  const state = await migrateFromAsyncStorage('persist:root')(restored, whenStored);
  if (state?.theme) return ownSlicesOnly(state);
  const theme = await loadTheme(whenStored).catch(() => undefined);
  return { ...ownSlicesOnly(state ?? {}), ...(theme && { theme }) };
}

export const persistedReducer = persistRecord<State>(
  {
    key: 'root',
    storage: fastRecordStorage,
    version: 1,
    whitelist: rootRecordSlices,
    // A slice may have got fields since it was stored: those keep their initial values.
    stateReconciler: autoMergeLevel2,
    migrate: migrations,
  },
  reducer,
);
