import { NOT_AVAILABLE_ROUTE, NotAvailableScreen } from '@/frame/NotAvailableScreen';
import { FullScreenModalOptions, firstScreenOptions } from '@/frame/presets';
import { addressesOf, type ScreenTable } from '@/frame/screenTable';
import { createAddressBook } from '@/navigation/links/AddressBook';
import { CoreRoute, WebViewRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { NotificationsActionPath, NotificationsRoute } from '@/navigation/routes/messages';
import { BrowseRoute } from '@/navigation/routes/search';
import { MyListingsActionPath, MyListingsRoute, MyPostsRoute } from '@/navigation/routes/selling';
import { ServicesActionPath, ServicesRoute } from '@/navigation/routes/services';
import { RootTabs } from '../RootTabs';
import { accountScreens } from './accountScreens';
import { adScreens } from './adScreens';
import { communityScreens } from './communityScreens';
import { dialogScreens } from './dialogScreens';
import { eventScreens } from './eventScreens';
import { homeScreens } from './homeScreens';
import { itemScreens } from './itemScreens';
import { jobScreens } from './jobScreens';
import { messageScreens } from './messageScreens';
import { onboardingScreens } from './onboardingScreens';
import { orderScreens } from './orderScreens';
import { peopleScreens } from './peopleScreens';
import { promotionScreens } from './promotionScreens';
import { rentalScreens } from './rentalScreens';
import { searchScreens } from './searchScreens';
import { sellingScreens } from './sellingScreens';
import { serviceScreens } from './serviceScreens';
import { signInScreens } from './signInScreens';

/** The screens and flows that cover the tabs. A feature adds its own to the table of its group, one entry each. */
export const rootScreens: ScreenTable = {
  [CoreRoute.RootBottomTab]: {
    signedOut: true,
    screen: RootTabs,
    options: firstScreenOptions,
    address: {
      screens: {
        [CoreRoute.HomeStackNavigator]: {
          initialRouteName: BrowseRoute.LandingPage,
          screens: addressesOf(homeScreens),
        },
        [NotificationsRoute.Inbox]: { path: NotificationsActionPath.Inbox },
        [MyPostsRoute.MyPostsTabNavigator]: {
          screens: {
            [MyListingsRoute.MyListings]: {
              path: MyListingsActionPath.MyListings,
              query: ['query', 'status', 'post_date'],
            },
            [ServicesRoute.MyServices]: { path: ServicesActionPath.MyServices },
          },
        },
      },
    },
  },
  [LDNavigableRoute.LocationPicker]: {
    signedOut: true,
    load: () =>
      import('@/domain/location/picker/SetLocationPickerScreen').then(
        (module) => module.SetLocationPickerScreen,
      ),
    options: FullScreenModalOptions,
  },
  [WebViewRoute.WebView]: {
    signedOut: true,
    load: () => import('@/frame/webview/WebViewScreen').then((module) => module.WebViewScreen),
    identifiedBy: ['url'],
    options: FullScreenModalOptions,
  },
  ...onboardingScreens,
  ...signInScreens,
  ...itemScreens,
  ...searchScreens,
  ...orderScreens,
  ...messageScreens,
  ...peopleScreens,
  ...accountScreens,
  ...sellingScreens,
  ...jobScreens,
  ...serviceScreens,
  ...rentalScreens,
  ...eventScreens,
  ...communityScreens,
  ...promotionScreens,
  ...adScreens,
  ...dialogScreens,
  [NOT_AVAILABLE_ROUTE]: { signedOut: true, screen: NotAvailableScreen },
};

export const addresses = createAddressBook(CoreRoute.RootBottomTab, addressesOf(rootScreens));
