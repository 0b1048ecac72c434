import type { EventParams } from '../logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { AnalyticsPostFlowStep } from './AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from './LDPostFlowAnalyticsController';
import { PostFlowStepThreeElement } from './postFlowNames';

const { Click, EndEditing, Show } = AnalyticsActionType;
const { Button, TextField, Toggle } = AnalyticsElementType;
const { Firm, FirmOnPrice, NotFirm, Price } = PostFlowStepThreeElement;

const log = (params: EventParams): void =>
  LDPostFlowAnalyticsController.trackUIEventWithCategory({
    ...params,
    screen_name: LDPostFlowAnalyticsController.screenNameForStep(AnalyticsPostFlowStep.Step3),
  });

type Amount = string | number | undefined;

export const LDPostFlowAnalyticsStep3 = {
  trackOnShown: (): void => log({ action_type: Show }),
  trackClickEvent: (elementName: string): void =>
    log({ action_type: Click, element_name: elementName, element_type: Button }),
  trackShowEvent: (elementName: string, elementType?: AnalyticsElementType): void =>
    log({ action_type: Show, element_name: elementName, element_type: elementType }),

  trackDidEndEditingPrice: (price: Amount): void =>
    log({
      action_type: EndEditing,
      element_name: Price,
      element_type: TextField,
      sub_element_name: price?.toString(),
    }),
  /** The reports know the button that leaves the step by the name of the price. */
  trackNext: (price: Amount): void =>
    log({ action_type: Click, element_name: Price, element_type: Button, price: price?.toString() }),

  trackToggleFirmPriceShow: (): void =>
    log({ action_type: Show, element_name: FirmOnPrice, element_type: Toggle }),
  trackDidToggleFirmPrice: (isFirm: boolean): void =>
    log({
      action_type: Click,
      element_name: FirmOnPrice,
      element_type: Toggle,
      sub_element_name: isFirm ? Firm : NotFirm,
    }),
};
