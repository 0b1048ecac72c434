import { type EventParams, logEvent } from './logEvent';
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

const log = (elementType: AnalyticsElementType, click: ControlClick, params?: EventParams): void =>
  logEvent('ucl_event', {
    screen_name: click.screenName,
    screen_route: click.screenRoute ?? '',
    action_type: click.actionType,
    test_id: click.testID,
    affected_user_id: click.affectedUserId,
    element_type: elementType,
    ...params,
  });

/** Every press of the native library's controls is logged here. */
export const LDUCLAnalyticsController = {
  trackLDButtonEvent: ({ buttonTitle, buttonType, buttonSize, ...click }: ButtonClick): void =>
    log(AnalyticsElementType.LDButton, click, {
      button_size: buttonSize,
      button_title: buttonTitle,
      button_type: buttonType,
    }),

  trackLDClickableEvent: (click: ControlClick): void => log(AnalyticsElementType.LDClickable, click),
};
