import { logEvent } from './logEvent';
import { toEventParams } from './toEventParams';
import { AnalyticsElementType } from './uiEvent';

type ControlClick = {
  screenName: string;
  screenRoute?: string;
  actionType: 'Click' | 'LongClick';
  testID?: string;
  /** The person whom the click concerns. */
  affectedUserId?: string;
};

type ButtonClick = ControlClick & { buttonTitle: string; buttonType: string; buttonSize: string };

const trackOn =
  (elementType: AnalyticsElementType) =>
  ({ screenRoute = '', ...click }: ControlClick): void =>
    logEvent('ucl_event', { ...toEventParams({ screenRoute, ...click }), element_type: elementType });

/** Every press of the native library's controls is logged here. */
export const LDUCLAnalyticsController: {
  trackLDButtonEvent: (click: ButtonClick) => void;
  trackLDClickableEvent: (click: ControlClick) => void;
} = {
  trackLDButtonEvent: trackOn(AnalyticsElementType.LDButton),
  trackLDClickableEvent: trackOn(AnalyticsElementType.LDClickable),
};
