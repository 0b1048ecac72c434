import { logEvent, logSampledEvent } from './logEvent';
import { ownNames, type ValueOf } from './ownNames';
import {
  AnalyticsActionType,
  AnalyticsElementType,
  buildClickEventParams,
  buildUIEventParams,
} from './uiEvent';

export const LDTabNavigatorEventType = { BotttomNavigation: 'bottom_navigation_ui_event' } as const;

/** The event's name has been misspelt since the first version; the reports know it by this name. */
export const LDNavigatorEventType = { Navigation: 'navigtion_ui_event' } as const;

export const LDNavigationRoute = {
  SearchStack: 'hometabs/searchstack',
  Inbox: 'hometabs/inbox',
  PostStackShadowForModalPostFlowTab: 'hometabs/poststack-shadow-for-modal-post-flow-tab',
  Selling: 'hometabs/selling',
} as const;

export const LDTabNavigatorElementType = {
  Home: 'ToHome',
  Inbox: 'ToInbox',
  Post: 'ToPost',
  Selling: 'ToSelling',
  Account: 'ToAccount',
} as const;

export const LDNavigatorElementType = ownNames('SystemBack', 'Back', 'SwipeBack', 'Cancel');

export const LDNavigationSource = {
  findSimilarItems: 'FindSimilarItems',
  exploreItemsFromSeller: 'ExploreItemsFromSeller',
} as const;

/** The tabs' screens by route; a tab that isn't listed has no name in the events. */
export const LDScreenName: Readonly<Partial<Record<string, string>>> = {
  [LDNavigationRoute.SearchStack]: 'SearchStack',
  [LDNavigationRoute.Inbox]: 'Inbox',
  [LDNavigationRoute.PostStackShadowForModalPostFlowTab]: 'PostStack',
  [LDNavigationRoute.Selling]: 'Selling',
};

export const LDTabNavigatorElementName: Readonly<Partial<Record<string, string>>> = {
  [LDNavigationRoute.SearchStack]: LDTabNavigatorElementType.Home,
  [LDNavigationRoute.Inbox]: LDTabNavigatorElementType.Inbox,
  [LDNavigationRoute.PostStackShadowForModalPostFlowTab]: LDTabNavigatorElementType.Post,
  [LDNavigationRoute.Selling]: LDTabNavigatorElementType.Selling,
};

type TabEvent = { screenName?: string; elementName?: string };

type NavigationClick = { screenName?: string; elementName: ValueOf<typeof LDNavigatorElementType> };

const trackTab =
  (actionType: AnalyticsActionType) =>
  ({ screenName, elementName }: TabEvent): void =>
    logEvent(
      LDTabNavigatorEventType.BotttomNavigation,
      buildUIEventParams(screenName, elementName, AnalyticsElementType.Button, actionType),
    );

export const LDAnalyticsNavigation = {
  /** The screen is the tab that was left, the element the pressed one. */
  trackBottomNavEventButtonClick: trackTab(AnalyticsActionType.Click),
  trackBottomNavEventScreenShow: trackTab(AnalyticsActionType.Show),

  /** Moves that happen all the time are sampled. */
  trackNavigationButtonClick: ({ screenName, elementName }: NavigationClick, isSampled = false): void => {
    const params = buildClickEventParams(screenName, elementName, AnalyticsElementType.Button);
    if (isSampled) logSampledEvent(LDNavigatorEventType.Navigation, params);
    else logEvent(LDNavigatorEventType.Navigation, params);
  },
};
