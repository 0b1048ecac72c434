import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useMergeChanges } from '@/data/useMergeChanges';
import { LocalEventFormDataDocument, type MyLocalEventFragment } from '@/graphql/generated/events';
import type { LocalEventPostInput } from '@/graphql/generated/schema';
import { useEventToEdit } from '../LocalEventEditProvider';
import { buildLocalEventFormData, readPhotoIds } from './buildLocalEventFormData';
import type { LocalEventPostFormValues } from './eventPost';
import { type EventPhotoIds, transformLocalEventPost } from './transformLocalEventPost';

const groups: readonly (readonly (keyof LocalEventPostInput)[])[] = [
  ['startDate', 'eventStartTime', 'endDate', 'eventEndTime'],
  // What costs something needs a link to its tickets.
  ['minPrice', 'maxPrice', 'ticketLink'],
  ['fullResUUID', 'croppedUUID'],
];

const readEvent = (event: MyLocalEventFragment) =>
  transformLocalEventPost(buildLocalEventFormData(event), readPhotoIds(event));

/** Turns the filled-in form into what the server is sent, without undoing what another phone has changed meanwhile. */
export function useEventInput() {
  const client = useApolloClient();
  const mergeChanges = useMergeChanges<LocalEventPostInput>(groups);
  const event = useEventToEdit();
  // The event is taken once, like the form's values.
  const [loaded] = useState(event);

  return async (values: LocalEventPostFormValues, photoIds: EventPhotoIds): Promise<LocalEventPostInput> => {
    const typed = transformLocalEventPost(values, photoIds);
    if (!loaded) return typed;
    const { data } = await client.query({
      query: LocalEventFormDataDocument,
      variables: { input: { eventId: loaded.id } },
      fetchPolicy: 'no-cache',
    });
    const latest = data?.localEventFormData?.event;
    // The server itself says what it can't save.
    return latest ? mergeChanges({ loaded: readEvent(loaded), typed, latest: readEvent(latest) }) : typed;
  };
}
