import { navigationRef } from '@/navigation/navigationRef';
import { openInHomeTab } from '@/navigation/openInHomeTab';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { randomUUID } from '@/platform/device/random';

/** The moves between the screens of events. */
const operations = {
  /** An open page of the same event is returned to; the salt makes it load anew. */
  navigateToLocalEventDetail: (params: { id: string; salt?: string }) =>
    navigationRef.navigate(LocalEventsRoute.LocalEventsDetails, { salt: randomUUID(), ...params }),
  navigateToLocalEventsSearchFeed: (params: { q: string }) =>
    openInHomeTab(LocalEventsRoute.LocalEventsSearchFeed, params),
};

export const useLocalEventsNavigation = () => operations;
