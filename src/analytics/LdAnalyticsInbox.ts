import { InboxAnalyticsEventName } from './inboxNames';
import { logEvent } from './logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from './uiEvent';

/** How much of the screen the notice of a newer version takes. */
export enum UpgradeModalType {
  FULL = 'Full',
  PARTIAL = 'Partial',
}

const APP_UPGRADE = 'LDAppUpgrade';

export const LdAnalyticsInbox = {
  trackAppUpgradeUIEvent: (type: UpgradeModalType): void =>
    logEvent(InboxAnalyticsEventName.NotificationUIEvent, {
      ...buildUIEventParams(
        APP_UPGRADE,
        APP_UPGRADE,
        AnalyticsElementType.InAppPopUp,
        AnalyticsActionType.Show,
      ),
      upgrade_modal_type: type,
    }),
};
