import type { EventParams } from '../logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { AnalyticsPostFlowStep } from './AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from './LDPostFlowAnalyticsController';
import { PostFlowElement } from './postFlowNames';

const { Click, Show } = AnalyticsActionType;
const { Button } = AnalyticsElementType;

const log = (params: EventParams): void =>
  LDPostFlowAnalyticsController.trackUIEventWithCategory({
    screen_name: LDPostFlowAnalyticsController.screenNameForStep(AnalyticsPostFlowStep.Step5),
    ...params,
  });

const logDone = (price: string | number | null | undefined, params?: EventParams): void =>
  log({
    action_type: Click,
    element_name: PostFlowElement.Done,
    element_type: Button,
    price: price?.toString(),
    ...params,
  });

/** What follows once the item is posted. */
export const LDPostFlowAnalyticsStep5 = {
  trackClickEvent: (elementName: string): void =>
    log({ action_type: Click, element_name: elementName, element_type: Button }),
  trackShowEvent: (elementName: string, elementType?: AnalyticsElementType): void =>
    log({ action_type: Show, element_name: elementName, element_type: elementType }),

  trackDone: (price: string | number | null | undefined, isShippable: boolean): void =>
    logDone(price, { is_shippable: String(isShippable) }),
  /** A car has been posted. Nobody ships cars. */
  trackAutoDone: (price: string | number | null | undefined): void => logDone(price),
};
