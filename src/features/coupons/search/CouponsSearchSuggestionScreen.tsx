import { useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { randomUUID } from '@/platform/device/random';
import { useCouponsActions } from './useCouponsActions';

/** Coupons have no suggestions: the search field alone finds them. */
export function CouponsSearchSuggestionScreen() {
  useScreenEvents(CouponsRoute.CouponsSearchSuggestion);
  const { handleSubmitCouponsSearch } = useCouponsActions();
  useSubmitSearch((q) => handleSubmitCouponsSearch({ q, userSearchId: randomUUID() }));
  return <Screen name={CouponsRoute.CouponsSearchSuggestion} />;
}
