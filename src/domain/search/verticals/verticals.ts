import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { MessageDescriptor } from 'react-intl';
import type { Experiments } from '@/config/experiments/experiments';
import { CommunityFilledIcon } from '@/kit/core/icons/CommunityFilledIcon';
import { CommunityOutlinedIcon } from '@/kit/core/icons/CommunityOutlinedIcon';
import { Coupon } from '@/kit/core/icons/Coupon';
import { CouponOutlined } from '@/kit/core/icons/CouponOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Jobs } from '@/kit/core/icons/Jobs';
import { JobsOutlined } from '@/kit/core/icons/JobsOutlined';
import { LocalEvents } from '@/kit/core/icons/LocalEvents';
import { LocalEventsOutlined } from '@/kit/core/icons/LocalEventsOutlined';
import { LocalNews } from '@/kit/core/icons/LocalNews';
import { LocalNewsOutlined } from '@/kit/core/icons/LocalNewsOutlined';
import { MyOffers } from '@/kit/core/icons/MyOffers';
import { MyOffersOutlined } from '@/kit/core/icons/MyOffersOutlined';
import { Rentals } from '@/kit/core/icons/Rentals';
import { RentalsOutlined } from '@/kit/core/icons/RentalsOutlined';
import { Services } from '@/kit/core/icons/Services';
import { ServicesOutlined } from '@/kit/core/icons/ServicesOutlined';
import { CommunityRoute } from '@/navigation/routes/community';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { JobsRoute } from '@/navigation/routes/jobs';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { BrowseRoute } from '@/navigation/routes/search';
import { ServicesRoute } from '@/navigation/routes/services';
import { homeTabMessages as messages } from './homeTabs.messages';

/** Vertical names, as the marketing service knows them. */
export const BrazeVerticalName = {
  Items: 'items',
  Jobs: 'jobsV2',
  Services: 'services',
  LocalEvents: 'localEvents',
  LocalNews: 'localNews',
  Rentals: 'rentals',
  Coupons: 'coupons',
  Community: 'communityV2',
} as const;

type RankParameter = Exclude<keyof Experiments['core_-_global_nav_bar_icon_ranking_test'], 'enabled'>;

export interface Vertical {
  name: string;
  label: MessageDescriptor;
  /** Icons: outlined, and filled while the tab is on show. */
  icons: readonly [SvgIconComponent, SvgIconComponent];
  testId: string;
  brazeName: string;
  /** Rank parameter, the experiment's word for the vertical's place; "For sale" is always first. */
  rankParameter?: RankParameter;
}

/** Verticals of the marketplace, in the usual order. */
export const verticals: readonly Vertical[] = [
  {
    name: BrowseRoute.Items,
    label: messages.items,
    icons: [MyOffersOutlined, MyOffers],
    testId: 'TabButtonItems',
    brazeName: BrazeVerticalName.Items,
  },
  {
    name: JobsRoute.Jobs,
    label: messages.jobs,
    icons: [JobsOutlined, Jobs],
    testId: 'TabButtonJobs',
    brazeName: BrazeVerticalName.Jobs,
    rankParameter: 'Jobs',
  },
  {
    name: ServicesRoute.Services,
    label: messages.services,
    icons: [ServicesOutlined, Services],
    testId: 'TabButtonServices',
    brazeName: BrazeVerticalName.Services,
    rankParameter: 'Services',
  },
  {
    name: RentalsRoute.Rentals,
    label: messages.rentals,
    icons: [RentalsOutlined, Rentals],
    testId: 'TabButtonRentals',
    brazeName: BrazeVerticalName.Rentals,
    rankParameter: 'Rentals',
  },
  {
    name: CouponsRoute.Coupons,
    label: messages.coupons,
    icons: [CouponOutlined, Coupon],
    testId: 'TabButtonCoupons',
    brazeName: BrazeVerticalName.Coupons,
    rankParameter: 'Coupons',
  },
  {
    name: LocalEventsRoute.LocalEvents,
    label: messages.localEvents,
    icons: [LocalEventsOutlined, LocalEvents],
    testId: 'TabButtonLocalEvents',
    brazeName: BrazeVerticalName.LocalEvents,
    rankParameter: 'Local Events',
  },
  {
    name: LocalNewsRoute.LocalNewsFeed,
    label: messages.localNews,
    icons: [LocalNewsOutlined, LocalNews],
    testId: 'TabButtonLocalNews',
    brazeName: BrazeVerticalName.LocalNews,
    rankParameter: 'Local News',
  },
  {
    name: CommunityRoute.CommunityFeed,
    label: messages.community,
    icons: [CommunityOutlinedIcon, CommunityFilledIcon],
    testId: 'TabButtonCommunity',
    brazeName: BrazeVerticalName.Community,
    rankParameter: 'Community',
  },
];

export interface VerticalScreens {
  HomeScreen: ComponentType<StackScreenProps<ParamListBase>>;
  SearchSuggestionScreen: ComponentType<StackScreenProps<ParamListBase>>;
}

/** Vertical screens. "For sale" brings none: the landing page shows it, and every search begins with it. */
const screens = new Map<string, Partial<VerticalScreens>>([[BrowseRoute.Items, {}]]);

/** Vertical screens are handed in when the app starts. A vertical without screens isn't offered anywhere. */
export const registerVertical = (name: string, entry: VerticalScreens): void => {
  screens.set(name, entry);
};

export const findVerticalScreens = (name: string) => screens.get(name);
