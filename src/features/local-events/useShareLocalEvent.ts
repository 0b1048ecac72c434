import { useIntl } from 'react-intl';
import { getWebsiteUrl } from '@/config/environment';
import { LDShare } from '@/navigation/LDShare';
import { LOCAL_EVENTS_DETAILS_PATH } from '@/navigation/routes/localEvents';
import { loadEnvironment } from '@/state/environment';
import { myEventsMessages as messages } from './my-events/myEvents.messages';

/** Hands an event to whatever people write to each other with. */
export function useShareLocalEvent() {
  const { formatMessage } = useIntl();
  return {
    shareLocalEvent(id: string) {
      const url = `/${LOCAL_EVENTS_DETAILS_PATH}${id}`;
      const desktopUrl = getWebsiteUrl(loadEnvironment()) + url;
      return LDShare.share({ title: formatMessage(messages.shareText), url, desktopUrl });
    },
  };
}
