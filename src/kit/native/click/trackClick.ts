import { type EventParams, logEvent } from '@/analytics/logEvent';

interface Click {
  screenName: string;
  screenRoute?: string;
  actionType: 'Click' | 'LongClick';
  testID?: string;
  /** The person whom the click concerns. */
  affectedUserId?: string;
}

interface ButtonClick extends Click {
  buttonTitle: string;
  buttonType: string;
  buttonSize: string;
}

const log = (elementType: string, click: Click, params?: EventParams) =>
  logEvent('ucl_event', {
    screen_name: click.screenName,
    screen_route: click.screenRoute ?? '',
    action_type: click.actionType,
    test_id: click.testID,
    affected_user_id: click.affectedUserId,
    element_type: elementType,
    ...params,
  });

/** Every press of the library's controls is logged here. */
export const trackLDClickableEvent = (click: Click) => log('LDClickable', click);

export const trackLDButtonEvent = ({ buttonTitle, buttonType, buttonSize, ...click }: ButtonClick) =>
  log('LDButton', click, { button_size: buttonSize, button_title: buttonTitle, button_type: buttonType });
