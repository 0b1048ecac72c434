import { useRef, useState } from 'react';
import { useStatsigClient } from '@/config/experiments/useExperiment';
import { useCallbackOnScreenFocus } from '@/navigation/useCallbackOnScreenFocus';
import { selectOnboardingSteps, setOnboardingSteps } from '@/state/slices/onboarding';
import { useAppDispatch, useAppSelector } from '@/state/store';

const MOST_PER_RUN = 3;

export const numberOfSaveItemAnimationsShownThisSession = { value: 0 };

interface SaveItemAnimationInput {
  itemDataLoading: boolean;
  listingIsSaved: boolean;
}

/** Whether the heart of an item draws attention to itself: for people who have never pressed it, and a few times only. */
export function useShouldShowSaveItemAnimation({ itemDataLoading, listingIsSaved }: SaveItemAnimationInput) {
  const dispatch = useAppDispatch();
  const hasTapped = useAppSelector(selectOnboardingSteps).tappedOnSaveItem?.completed === true;
  const { client, getExperiment } = useStatsigClient();
  const [shouldShowSaveItemAnimation, setShown] = useState(false);
  const hasRun = useRef(false);

  useCallbackOnScreenFocus({
    enabled:
      !listingIsSaved &&
      !hasTapped &&
      !itemDataLoading &&
      client.loadingStatus === 'Ready' &&
      numberOfSaveItemAnimationsShownThisSession.value < MOST_PER_RUN,
    callback() {
      if (hasRun.current) return;
      hasRun.current = true;
      if (!getExperiment('disc_save_item_animation').get('enabled')) return;
      numberOfSaveItemAnimationsShownThisSession.value += 1;
      setShown(true);
    },
  });

  return {
    shouldShowSaveItemAnimation,
    handleSaveItemInteracted() {
      if (!hasTapped) dispatch(setOnboardingSteps({ tappedOnSaveItem: { completed: true } }));
    },
  };
}
