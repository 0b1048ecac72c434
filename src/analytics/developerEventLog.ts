import { Config } from '@/platform/bundle/buildConfig';
import { trackEvent } from '@/state/slices/analytics';
import { store } from '@/state/store';
import { getLastScreenView } from './lastScreenView';

type SentEvent = Omit<Parameters<typeof trackEvent>[0], 'screen'>;

/** Builds with the developer menu list there what has been sent to the services. */
export const showToDevelopers = (event: SentEvent): void => {
  if (Config.SHOW_DEVELOPER_MENU !== 'true') return;
  store.dispatch(trackEvent({ ...event, screen: getLastScreenView().screenName }));
};
