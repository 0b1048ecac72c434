import { StackActions } from '@react-navigation/native';
import { isOpen } from '@/navigation/isOpen';
import { navigationRef } from '@/navigation/navigationRef';
import { LocalEventPostingRoute as Route } from '@/navigation/routes/localEvents';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The moves into the posting of an event, and within it. */
export function useLocalEventPostingNavigation() {
  const { navigate, push } = useStackNavigation();
  const open = (screen: string, params?: object) =>
    navigate(Route.LocalEventPostingStack, { screen, params });
  return {
    /** With an event's id the form changes that one. One that is being written stays open below it. */
    navigateToPostLocalEvent(params: { eventId?: string } = {}) {
      const move = isOpen(Route.LocalEventPostingStack) ? push : navigate;
      move(Route.LocalEventPostingStack, { screen: Route.PostLocalEvent, params });
    },
    navigateToPostLocalEventDateTimeSelectionScreen: () => open(Route.LocalEventPostingDateTimeSelector, {}),
    navigateToEditImage: () => open(Route.EventImageEdit, {}),
    navigateToAddTitleDescription: () => open(Route.AddEventTitleDescription),
    navigateToAddAddressScreen: () => open(Route.AddEventAddress),
    /** Takes the place of the form, to which nothing leads back. People who have left it stay elsewhere. */
    navigateToConfirmationScreen() {
      if (navigationRef.getCurrentRoute()?.name !== Route.PostLocalEvent) return;
      navigationRef.dispatch(StackActions.replace(Route.PostLocalEventConfirmation));
    },
  };
}
