import { LD_EVENT_CBP_FORM } from '@/analytics/eventNames';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';

export const CBPEventAction = { Open: 'open', Dismiss: 'dismiss', Submit: 'submit' } as const;
type CBPEventAction = (typeof CBPEventAction)[keyof typeof CBPEventAction];

export const trackCBPEvent = (name: CBPEventAction): void =>
  logEvent(LD_EVENT_CBP_FORM, { name, ...buildClickEventParams('CBP', 'CBP', AnalyticsElementType.Button) });
