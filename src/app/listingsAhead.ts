import { askAhead } from '@/data/links/askAhead';
import { orderSearchParams } from '@/data/searchParams';
import { placeParams } from '@/domain/feed/searchParams';
import { GetModularFeedDocument, type GetModularFeedQuery } from '@/graphql/generated/feed';
import { type SplashListing, splash } from '@/platform/screen/splash';
import { selectOnboardingSteps } from '@/state/slices/onboarding';
import { selectSearchLocation } from '@/state/slices/search';
import { reduxPersistor, store } from '@/state/store';

const COLUMNS = 3;

/** Listings of the first rows: an ad of another size or a module ends them. */
function firstListings({ looseTiles, modules }: NonNullable<GetModularFeedQuery['modularFeed']>) {
  const places = (modules ?? []).map(({ feedIndex, rowIndex }) => feedIndex ?? (rowIndex ?? 0) * COLUMNS);
  const listings: SplashListing[] = [];
  for (const tile of (looseTiles ?? []).slice(0, Math.min(...places))) {
    if (!('listing' in tile && tile.listing)) break;
    listings.push(tile.listing);
  }
  return listings;
}

/** Home asks for the same a little later, and finds this answer. */
async function askForListings() {
  if (!selectOnboardingSteps(store.getState()).searchLocation?.completed || !(await splash.coversHome()))
    return;
  const state = store.getState();
  const searchParams = orderSearchParams(placeParams(selectSearchLocation(state)));
  const variables = { withDebugInformation: false, input: { searchParams } };
  const data = await askAhead('GetModularFeed', GetModularFeedDocument, variables);
  if (data?.modularFeed) splash.showListings?.(firstListings(data.modularFeed));
}

const stopWaiting = reduxPersistor.subscribe(begin);
begin();

function begin() {
  if (!reduxPersistor.getState().bootstrapped) return;
  stopWaiting();
  // The request of Home itself tells of a failure.
  askForListings().catch(() => undefined);
}
