import { marketing } from '@/platform/services/marketing';
import { BrowseEventNames } from './contentCardNames';
import { showToDevelopers } from './developerEventLog';
import { AnalyticsActionType } from './uiEvent';

/** Tells the service behind the app's marketing messages; it gets the parameters as they are. */
export const logBrazeEvent = (name: string, params: Record<string, unknown> = {}): void => {
  showToDevelopers({ name, params, provider: 'Braze' });
  marketing.logCustomEvent(name, params);
};

const showCardEvent = (action: AnalyticsActionType) =>
  showToDevelopers({
    name: BrowseEventNames.ContentCardEvent,
    params: { action_type: action },
    provider: 'Braze',
  });

export const logBrazeContentCardImpression = (cardId: string): void => {
  showCardEvent(AnalyticsActionType.Show);
  marketing.logContentCardImpression(cardId);
};

export const logBrazeContentCardClicked = (cardId: string): void => {
  showCardEvent(AnalyticsActionType.Click);
  marketing.logContentCardClicked(cardId);
};
