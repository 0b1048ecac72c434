/*
 * Reports presses and showings in feeds, and the viewing and pressing of the modules inside them.
 * Controls share the browse event and are told apart by element and by an optional name, whereas
 * modules have one event for being seen and another for being pressed. Module fields are converted
 * together by moduleParams, and each tracker then adds its own action and element.
 */
import { categoryParams } from '../categoryParams';
import { logEvent } from '../logEvent';
import { type Maybe, toEventParams } from '../toEventParams';
import {
  AnalyticsActionType,
  AnalyticsElementType,
  buildClickEventParams,
  buildUIEventParams,
} from '../uiEvent';
import { LDSearchEventType } from './searchNames';

type BrowseEvent = { elementName: string; screenName?: string; name?: string };

/**
 * The first three fields are required; those inside Maybe may be missing, for modules that have no
 * rank or search.
 */
type ModuleEvent = { moduleId: string; moduleTitle: string; screenName: string } & Maybe<{
  moduleRank: number;
  searchId: string;
  collection: string;
  impressionId: string;
}>;

/**
 * The collection is taken out first because the general conversion would not give it the module_
 * prefix. The other fields follow their own names, as moduleRank becomes module_rank.
 */
const moduleParams = ({ collection, ...module }: ModuleEvent) => ({
  ...toEventParams(module),
  module_collection: collection,
});

/** For the controls of a feed without a query, and for the modules of any feed. */
export const LDAnalyticsBrowse = {
  trackButtonClick: ({
    elementName,
    categoryId,
    screenName,
    name,
  }: BrowseEvent & { categoryId?: string | null }): void =>
    logEvent(LDSearchEventType.Browse, {
      ...buildClickEventParams(screenName, elementName, AnalyticsElementType.Button),
      ...categoryParams(categoryId),
      name,
    }),

  trackCarouselClick: ({ elementName, screenName, name }: BrowseEvent): void =>
    logEvent(LDSearchEventType.Browse, {
      ...buildClickEventParams(screenName, elementName, AnalyticsElementType.Carousel),
      name,
    }),

  trackShow: ({ elementName, screenName, name }: BrowseEvent): void =>
    logEvent(LDSearchEventType.Browse, {
      ...buildUIEventParams(screenName, elementName, AnalyticsElementType.Button, AnalyticsActionType.Show),
      name,
    }),

  // The whole object is converted, so moduleType is sent as module_type too. The title appears
  // twice, as module_title and as the element name.
  trackModuleViewed: (module: ModuleEvent & { moduleType?: string | null }): void =>
    logEvent(LDSearchEventType.ModuleViewed, {
      ...moduleParams(module),
      action_type: AnalyticsActionType.Show,
      element_type: AnalyticsElementType.Module,
      element_name: module.moduleTitle,
    }),

  // clickElementName is separated before the conversion so that it is sent only as element_name
  // and not a second time under a name of its own.
  trackModuleClicked: ({ clickElementName, ...module }: ModuleEvent & { clickElementName: string }): void =>
    logEvent(LDSearchEventType.ModuleClicked, {
      ...moduleParams(module),
      action_type: AnalyticsActionType.Click,
      element_type: AnalyticsElementType.Button,
      element_name: clickElementName,
    }),

  /** A list that was opened to show more had nothing more to show. */
  trackNoAddlResultsReturned: (screenName: string, originScreenName?: string, source?: string): void =>
    logEvent(LDSearchEventType.Browse, {
      ...buildUIEventParams(screenName, '', AnalyticsElementType.Screen, AnalyticsActionType.Show),
      origin_screen_name: originScreenName,
      source,
      return_type: 'NoneReturned',
      name: LDSearchEventType.Browse,
    }),
};
