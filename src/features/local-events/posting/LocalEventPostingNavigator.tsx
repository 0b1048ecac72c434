import { useState } from 'react';
import { createStackNavigator } from '@/frame/createStackNavigator';
import {
  BottomSheetModalNativeStackOptions,
  firstScreenOptions,
  PushPopNativeStackAnimationOptions,
} from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LocalEventPostingRoute as Route } from '@/navigation/routes/localEvents';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AddEventAddressScreen } from './address/AddEventAddressScreen';
import { PostLocalEventConfirmationScreen } from './confirmation/PostLocalEventConfirmationScreen';
import { LocalEventPostingDateSelectorScreen } from './dates/LocalEventPostingDateSelectorScreen';
import { LocalEventEditProvider } from './LocalEventEditProvider';
import { LocalEventPostFlowProvider } from './LocalEventPostFlowProvider';
import { PostLocalEventScreen } from './overview/PostLocalEventScreen';
import { EventImageEdit } from './photo/EventImageEdit';
import { LocalEventPhotoProvider } from './photo/LocalEventPhotoProvider';
import { AddEventTitleDescriptionScreen } from './text/AddEventTitleDescriptionScreen';

const Stack = createStackNavigator();

/** Screens with a draft of their own: swiping back would lose it. */
const draftOptions = { ...PushPopNativeStackAnimationOptions, gestureEnabled: false };

const screens = renderScreens(Stack, {
  [Route.PostLocalEvent]: { screen: PostLocalEventScreen, options: firstScreenOptions },
  [Route.EventImageEdit]: { screen: EventImageEdit, options: draftOptions },
  [Route.AddEventTitleDescription]: { screen: AddEventTitleDescriptionScreen, options: draftOptions },
  [Route.AddEventAddress]: { screen: AddEventAddressScreen, options: draftOptions },
  [Route.PostLocalEventConfirmation]: {
    screen: PostLocalEventConfirmationScreen,
    options: PushPopNativeStackAnimationOptions,
  },
  [Route.LocalEventPostingDateTimeSelector]: {
    screen: LocalEventPostingDateSelectorScreen,
    options: BottomSheetModalNativeStackOptions,
  },
});

/** Posts an event, or changes one. */
export function LocalEventPostingNavigator() {
  const { params } = useRouteParams<{ params: { eventId?: string } }>();
  // The parameters become those of each screen that is opened within; the event stays that of the first one.
  const [eventId] = useState(params?.eventId);
  return (
    <LocalEventEditProvider eventId={eventId}>
      <LocalEventPhotoProvider>
        <LocalEventPostFlowProvider>
          <Stack.Navigator initialRouteName={Route.PostLocalEvent}>{screens}</Stack.Navigator>
        </LocalEventPostFlowProvider>
      </LocalEventPhotoProvider>
    </LocalEventEditProvider>
  );
}
