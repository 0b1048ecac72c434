import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { registerVertical } from '@/domain/search/verticals/verticals';
import { LazyScreen, loadScreen, type ScreenLoader } from '@/frame/LazyScreen';
import { Spinner } from '@/kit/core/Spinner';
import type { ScreenAddress, ScreenAddresses } from '@/navigation/links/AddressBook';
import { CommunityActionPath, CommunityRoute } from '@/navigation/routes/community';
import { CouponsActionPath, CouponsRoute } from '@/navigation/routes/coupons';
import { JobsActionPath, JobsRoute } from '@/navigation/routes/jobs';
import { LocalEventsActionPath, LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalNewsActionPath, LocalNewsRoute } from '@/navigation/routes/localNews';
import { RentalsActionPath, RentalsRoute } from '@/navigation/routes/rentals';
import { ServicesActionPath, ServicesRoute } from '@/navigation/routes/services';

interface VerticalEntry {
  loadHomeScreen: ScreenLoader;
  /** What is offered below the search field while people search in this vertical. */
  loadSearchSuggestionScreen: ScreenLoader;
  /** Address of the vertical's home page. */
  address: ScreenAddress;
}

/** The parts of the marketplace besides "For sale". A feature adds its own here; only what stands here is offered. */
const verticals: Record<string, VerticalEntry> = {
  [JobsRoute.Jobs]: {
    loadHomeScreen: () =>
      import('@/features/jobs/feed/EmbeddedJobsFeedScreen').then((module) => module.EmbeddedJobsFeedScreen),
    loadSearchSuggestionScreen: () =>
      import('@/features/jobs/suggestions/JobsSearchSuggestionScreen').then(
        (module) => module.JobsSearchSuggestionScreen,
      ),
    address: { path: JobsActionPath.Jobs },
  },
  [ServicesRoute.Services]: {
    loadHomeScreen: () =>
      import('@/features/services/home/EmbeddedServicesCategoriesScreen').then(
        (module) => module.EmbeddedServicesCategoriesScreen,
      ),
    loadSearchSuggestionScreen: () =>
      import('@/features/services/search/ServicesSearchSuggestionScreen').then(
        (module) => module.ServicesSearchSuggestionScreen,
      ),
    address: { path: ServicesActionPath.Services },
  },
  [RentalsRoute.Rentals]: {
    loadHomeScreen: () =>
      import('@/features/rentals/feed/EmbeddedRentalsFeedScreen').then(
        (module) => module.EmbeddedRentalsFeedScreen,
      ),
    loadSearchSuggestionScreen: () =>
      import('@/features/rentals/search/RentalsSearchSuggestionScreen').then(
        (module) => module.RentalsSearchSuggestionScreen,
      ),
    address: { path: RentalsActionPath.Rentals },
  },
  [CouponsRoute.Coupons]: {
    loadHomeScreen: () =>
      import('@/features/coupons/feed/EmbeddedCouponsFeedScreen').then(
        (module) => module.EmbeddedCouponsFeedScreen,
      ),
    loadSearchSuggestionScreen: () =>
      import('@/features/coupons/search/CouponsSearchSuggestionScreen').then(
        (module) => module.CouponsSearchSuggestionScreen,
      ),
    address: { path: CouponsActionPath.Coupons },
  },
  [LocalEventsRoute.LocalEvents]: {
    loadHomeScreen: () =>
      import('@/features/local-events/feed/LocalEventsFeedScreen').then(
        (module) => module.LocalEventsFeedScreen,
      ),
    loadSearchSuggestionScreen: () =>
      import('@/features/local-events/search/LocalEventsSearchSuggestionScreen').then(
        (module) => module.LocalEventsSearchSuggestionScreen,
      ),
    address: {
      path: LocalEventsActionPath.LocalEventsOtherFeed,
      alias: [LocalEventsActionPath.LocalEventsFeed],
    },
  },
  [LocalNewsRoute.LocalNewsFeed]: {
    loadHomeScreen: () =>
      import('@/features/local-news/LocalNewsFeedScreen').then((module) => module.LocalNewsFeedScreen),
    loadSearchSuggestionScreen: () =>
      import('@/features/local-news/LocalNewsSearchSuggestionScreen').then(
        (module) => module.LocalNewsSearchSuggestionScreen,
      ),
    address: { path: LocalNewsActionPath.LocalNewsFeed },
  },
  [CommunityRoute.CommunityFeed]: {
    loadHomeScreen: () =>
      import('@/features/community/feed/CommunityFeedScreen').then((module) => module.CommunityFeedScreen),
    loadSearchSuggestionScreen: () =>
      import('@/features/community/search/CommunityFeedSearchSuggestionScreen').then(
        (module) => module.CommunityFeedSearchSuggestionScreen,
      ),
    address: { path: CommunityActionPath.CommunityFeed },
  },
};

export const verticalAddresses: ScreenAddresses = Object.fromEntries(
  Object.entries(verticals).map(([name, { address }]) => [name, address]),
);

/** Leaves room for taps between two home pages: phones run their code at once. */
const PAUSE = 200;

/** Fetches the code of the home pages one after the other, so that nothing else waits for them. */
export async function fetchVerticals() {
  for (const { loadHomeScreen } of Object.values(verticals)) {
    await loadScreen(loadHomeScreen).catch(() => undefined);
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
}

const lazyTab = (load: ScreenLoader) => (props: StackScreenProps<ParamListBase>) => (
  <LazyScreen {...props} load={load} fallback={<Spinner cx={{ flex: 1 }} />} />
);

/** Registers the verticals. Call it once, before anything is drawn. */
export function registerVerticals() {
  for (const [name, { loadHomeScreen, loadSearchSuggestionScreen }] of Object.entries(verticals))
    registerVertical(name, {
      HomeScreen: lazyTab(loadHomeScreen),
      SearchSuggestionScreen: lazyTab(loadSearchSuggestionScreen),
    });
}
