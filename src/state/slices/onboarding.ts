import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { reduxStorage } from '@/platform/storage/fastStore';
import { deepMerge } from '../deepMerge';
import { persistRecord, type WhenStored } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { discardItem, getItem } from '../storage/jsonStorage';
import {
  HAS_LAUNCHED_STORAGE_KEY,
  ONBOARDING_STATE_STORAGE_KEY,
  SHOWED_LOCATION_PICKER_ON_FRESH_APP_LAUNCH_RUNNER_KEY,
  USER_HAS_LOGGED_IN_AT_LEAST_ONCE_STORAGE_KEY,
} from '../storage/storageKeys';

export type OnboardingSteps = Record<string, { completed: boolean } | undefined>;

type OnboardingState = {
  /** True during the whole first run after an installation. */
  isFirstLaunch: boolean;
  /** Set by developers: the next start counts as the first. */
  isNextLaunchFirst: boolean;
  userHasLoggedInAtLeastOnce: boolean;
  steps: OnboardingSteps;
};

const slice = createSlice({
  name: 'onboarding',
  initialState: (): OnboardingState => ({
    isFirstLaunch: !reduxStorage.getString('persist:onboarding'),
    isNextLaunchFirst: false,
    userHasLoggedInAtLeastOnce: false,
    steps: {},
  }),
  reducers: {
    setOnboardingSteps: (state, { payload }: PayloadAction<OnboardingSteps>) => ({
      ...state,
      steps: deepMerge(state.steps, payload),
    }),
    clearOnboardingSteps: (state) => ({ ...state, steps: {} }),
    setHasLoggedInAtLeastOnce: (state) => ({ ...state, userHasLoggedInAtLeastOnce: true }),
    clearIsFirstLaunch: (state) => ({ ...state, isFirstLaunch: true, isNextLaunchFirst: true }),
  },
  selectors: {
    selectOnboardingSteps: (state) => state.steps,
    selectIsFirstLaunch: (state) => state.isFirstLaunch,
    selectHasLoggedInAtLeastOnce: (state) => state.userHasLoggedInAtLeastOnce,
  },
});

export const { setOnboardingSteps, clearOnboardingSteps, setHasLoggedInAtLeastOnce, clearIsFirstLaunch } =
  slice.actions;
export const { selectOnboardingSteps, selectIsFirstLaunch, selectHasLoggedInAtLeastOnce } = slice.selectors;

const olderKeys = [
  SHOWED_LOCATION_PICKER_ON_FRESH_APP_LAUNCH_RUNNER_KEY,
  HAS_LAUNCHED_STORAGE_KEY,
  USER_HAS_LOGGED_IN_AT_LEAST_ONCE_STORAGE_KEY,
  ONBOARDING_STATE_STORAGE_KEY,
];

async function migrate(
  restored: Partial<OnboardingState> | undefined,
  whenStored: WhenStored,
): Promise<Partial<OnboardingState>> {
  if (restored) {
    return {
      ...restored,
      steps: restored.steps ?? {},
      isFirstLaunch: restored.isNextLaunchFirst ?? false,
      isNextLaunchFirst: false,
    };
  }
  const [showedLocationPicker, hasLaunched, hasLoggedIn, older] = await Promise.all([
    getItem(SHOWED_LOCATION_PICKER_ON_FRESH_APP_LAUNCH_RUNNER_KEY),
    getItem(HAS_LAUNCHED_STORAGE_KEY),
    getItem(USER_HAS_LOGGED_IN_AT_LEAST_ONCE_STORAGE_KEY, false),
    getItem<Partial<OnboardingState>>(ONBOARDING_STATE_STORAGE_KEY).catch(() => undefined),
  ]);
  whenStored(() => olderKeys.forEach(discardItem));
  return {
    isFirstLaunch: showedLocationPicker === undefined && hasLaunched === undefined,
    userHasLoggedInAtLeastOnce: hasLoggedIn,
    steps: older?.steps ?? {},
  };
}

export const onboardingReducer = persistRecord<OnboardingState>(
  { key: 'onboarding', storage: fastRecordStorage, version: 1, blacklist: ['isFirstLaunch'], migrate },
  slice.reducer,
);
