import { LD_EVENT_IDFA_PRIVACY } from './eventNames';
import { logEvent } from './logEvent';
import type { ValueOf } from './ownNames';
import { AnalyticsActionType, AnalyticsElementType } from './uiEvent';

export const AdTrackingPrivacyButton = { Allow: 'allow', Deny: 'deny' } as const;

/** What the person answered when asked whether the app may track them. */
export const trackAdPermissionOutcome = (answer: ValueOf<typeof AdTrackingPrivacyButton>): void =>
  logEvent(LD_EVENT_IDFA_PRIVACY, {
    action_type: AnalyticsActionType.Click,
    element_type: AnalyticsElementType.Button,
    element_name: answer,
  });
