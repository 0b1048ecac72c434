import { openInHomeTab } from '@/navigation/openInHomeTab';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { randomUUID } from '@/platform/random';

/** The moves between the screens of events. */
export function useLocalEventsNavigation() {
  const { navigate } = useStackNavigation();
  return {
    /** An open page of the same event is returned to; the salt makes it load anew. */
    navigateToLocalEventDetail: (params: { id: string; salt?: string }) =>
      navigate(LocalEventsRoute.LocalEventsDetails, { salt: randomUUID(), ...params }),
    navigateToLocalEventsSearchFeed: (params: { q: string }) =>
      openInHomeTab(LocalEventsRoute.LocalEventsSearchFeed, params),
  };
}
