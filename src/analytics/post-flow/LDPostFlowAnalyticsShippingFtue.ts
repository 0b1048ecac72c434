import { logBrazeEvent } from '../braze';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import { LDPostFlowAnalyticsController } from './LDPostFlowAnalyticsController';
import { PostFlowShippingFtueScreenName } from './postFlowNames';

const track =
  (actionType: AnalyticsActionType) =>
  (elementName: string): void => {
    const params = buildUIEventParams(
      PostFlowShippingFtueScreenName,
      elementName,
      AnalyticsElementType.Button,
      actionType,
    );
    LDPostFlowAnalyticsController.logUIEventWithParams(params);
    logBrazeEvent('postflow_ui_event', params);
  };

/** The sheet that explains shipping to those who post for the first time. */
export const LDPostFlowAnalyticsShippingFtue = {
  trackOnShown: track(AnalyticsActionType.Show),
  trackClickEvent: track(AnalyticsActionType.Click),
};
