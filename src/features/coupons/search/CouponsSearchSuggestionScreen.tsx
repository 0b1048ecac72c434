import { useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { Screen } from '@/frame/Screen';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { randomUUID } from '@/platform/random';
import { useCouponsActions } from './useCouponsActions';

/** Coupons have no suggestions: the search field alone finds them. */
export function CouponsSearchSuggestionScreen() {
  const { handleSubmitCouponsSearch } = useCouponsActions();
  useSubmitSearch((q) => handleSubmitCouponsSearch({ q, userSearchId: randomUUID() }));
  return <Screen name={CouponsRoute.CouponsSearchSuggestion} />;
}
