import type { EventParams } from '../logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { AnalyticsPostFlowStep } from './AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from './LDPostFlowAnalyticsController';
import type { PostFlowStep } from './PostFlowStep';
import { PostFlowElement, PostFlowStepFourElement } from './postFlowNames';

const { Click, Show } = AnalyticsActionType;

const { screenNameForNavigationStep, screenNameForStep, trackUIEventWithCategory } =
  LDPostFlowAnalyticsController;

const log = (params: EventParams): void =>
  trackUIEventWithCategory({ screen_name: screenNameForStep(AnalyticsPostFlowStep.Step4), ...params });

const track =
  (actionType: AnalyticsActionType) =>
  (elementName: string, elementType: AnalyticsElementType, subElementName?: string): void =>
    log({
      action_type: actionType,
      element_name: elementName,
      element_type: elementType,
      sub_element_name: subElementName,
    });

const trackLocation =
  (actionType: AnalyticsActionType) =>
  (elementName: string, elementType: AnalyticsElementType): void =>
    log({
      screen_name: `${screenNameForStep(AnalyticsPostFlowStep.Step4)}_Location`,
      action_type: actionType,
      element_name: elementName,
      element_type: elementType,
    });

/** Step 4 of posting: place and delivery. */
export const LDPostFlowAnalyticsStep4 = {
  trackClickEvent: track(Click),
  trackShowEvent: track(Show),
  trackLocationClickEvent: trackLocation(Click),
  trackLocationShowEvent: trackLocation(Show),

  /** The context is the reason that is shown when the item can't be shipped. */
  trackIsShippable: (isShippable: boolean, context?: string): void =>
    log({
      action_type: Show,
      element_name: PostFlowStepFourElement.Shipping,
      is_shippable: String(isShippable),
      context,
    }),

  trackPost: (price: string | number | undefined, isShippable: boolean, step?: PostFlowStep): void =>
    trackUIEventWithCategory({
      screen_name: step && screenNameForNavigationStep(step),
      action_type: Click,
      element_name: PostFlowElement.Post,
      element_type: AnalyticsElementType.Button,
      is_shippable: String(isShippable),
      price: price?.toString(),
    }),
};
