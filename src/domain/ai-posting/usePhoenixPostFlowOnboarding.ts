import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/createListeners';
import { selectIsPostflowPhoenixOnboarded, setOnboarded } from '@/state/slices/postFlowPhoenix';
import { store } from '@/state/store';

let isShown = false;
const listeners = createListeners();

function setIsShown(next: boolean) {
  isShown = next;
  listeners.tell();
}

const shouldShowOnboarding = () => !selectIsPostflowPhoenixOnboarded(store.getState());

const operations = {
  /** The invitation is due until somebody has accepted it. */
  shouldShowOnboarding,
  showOnboarding: () => {
    if (shouldShowOnboarding()) setIsShown(true);
  },
  hideOnboarding: () => setIsShown(false),
  disableOnboarding: () => {
    store.dispatch(setOnboarded());
  },
};

/** The invitation to post camera first, which the app shows above any screen. */
export const usePhoenixPostFlowOnboarding = () => operations;

export const useIsPhoenixOnboardingShown = () => useSyncExternalStore(listeners.add, () => isShown);
