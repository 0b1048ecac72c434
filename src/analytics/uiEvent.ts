import { ownNames, type ValueOf } from './ownNames';

/** What happened to an element. */
export const AnalyticsActionType = ownNames(
  'Apply',
  'Click',
  'Close',
  'Collapse',
  'Delete',
  'Dislike',
  'Dismiss',
  'EndEditing',
  'Expand',
  'FormFill',
  'Like',
  'Load',
  'LoadError',
  'PreSelect',
  'Present',
  'Preview',
  'PullRefresh',
  'Reorder',
  'Save',
  'Scroll',
  'SetCoverImage',
  'Show',
  'Submit',
  'Swipe',
);
export type AnalyticsActionType = ValueOf<typeof AnalyticsActionType>;

/** What kind of element it was. */
export const AnalyticsElementType = ownNames(
  'Ad',
  'Banner',
  'Button',
  'Carousel',
  'Cell',
  'Dialogue',
  'EmptyState',
  'Header',
  'Icon',
  'Image',
  'InAppMessage',
  'InAppPopUp',
  'LDButton',
  'LDClickable',
  'Link',
  'List',
  'ListItem',
  'Modal',
  'Module',
  'Screen',
  'Text',
  'TextField',
  'Tile',
  'Toggle',
  'Tooltip',
);
export type AnalyticsElementType = ValueOf<typeof AnalyticsElementType>;

/** The new state of a toggle. */
export const AnalyticsToggleValues = ownNames('On', 'Off');
export type AnalyticsToggleValues = ValueOf<typeof AnalyticsToggleValues>;

/** The longest text that the analytics service takes. Cut free text to this length before it is sent. */
export const EVENT_MAX_VALUE_LENGTH = 100;

/** What all events about one element of a screen tell. The empty element name means the screen as a whole. */
export const buildUIEventParams = (
  screenName: string | undefined,
  elementName: string | undefined,
  elementType: AnalyticsElementType,
  actionType: AnalyticsActionType,
) => ({
  screen_name: screenName,
  element_name: elementName,
  element_type: elementType,
  action_type: actionType,
});

export const buildClickEventParams = (
  screenName: string | undefined,
  elementName: string | undefined,
  elementType: AnalyticsElementType,
) => buildUIEventParams(screenName, elementName, elementType, AnalyticsActionType.Click);

export const buildScreenViewEventParams = (
  screenName: string,
  screenRoute?: string,
  originScreenName?: string,
  originScreenRoute?: string,
  isDeepLink?: boolean,
) => ({
  screen_name: screenName,
  screen_route: screenRoute,
  origin_screen_name: originScreenName,
  origin_screen_route: originScreenRoute,
  is_deep_link: isDeepLink,
});
