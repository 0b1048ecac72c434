import { useFeatureGate } from '@/config/experiments/useExperiment';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';

/** Everybody may ship, unless newcomers are to begin with buyers whom they meet. */
export function useShouldDisableShippingForFirstTimePosters() {
  const isForLater = useFeatureGate('sell_no_shipping_for_first_time_posters').value;
  const isFirstTimePoster = useProviderFtue().getValue('isFirstTimePoster');
  return { shouldEnableShipping: !(isForLater && isFirstTimePoster) };
}
