import { useRef } from 'react';
import { useJobsInterestPickerExperiment } from '@/config/experiments/jobs';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { interrupt } from '@/frame/interrupt';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';
import { useFirstTimeJobsInterestPicker } from '../interests/useFirstTimeJobsInterestPicker';

/** Asks once which jobs interest somebody, when they begin to scroll through them. */
export function useOfferInterestPicker() {
  const { feedTiles } = useProvideFeed();
  const { getInterestPickerEnabled } = useJobsInterestPickerExperiment();
  const { showInterestPicker } = useFirstTimeJobsInterestPicker();
  const { navigateToJobInterestPicker } = useJobsNavigation();
  const isDecided = useRef(false);
  const lastOffset = useRef<number>(undefined);

  return {
    /** The first scroll event of a list only tells where it stands. */
    onScrolled: (offset: number) => {
      const hasMoved = lastOffset.current !== undefined && lastOffset.current !== offset;
      lastOffset.current = offset;
      if (isDecided.current || !hasMoved || feedTiles.length === 0) return;
      isDecided.current = true;
      if (!getInterestPickerEnabled() || !showInterestPicker()) return;
      interrupt(() => {
        navigateToJobInterestPicker();
        return true;
      });
    },
  };
}
