import { useGBBTierConfigEnabled } from '@/config/experiments/features';
import { useItemDetailData } from './ItemDetailDataContext';
import { getNextStep } from './nextStep';

/** What the open item offers to whoever looks at it; nothing until it has been loaded. */
export function useNextStep() {
  const { loadedListing } = useItemDetailData();
  const { isGBBTierConfigEnabled } = useGBBTierConfigEnabled();
  return loadedListing && getNextStep(loadedListing, isGBBTierConfigEnabled);
}
