import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { refetchOpen } from '@/data/cache/refetchOpen';
import { useAction } from '@/frame/useAction';
import {
  GetLocalEventFeedDocument,
  LocalEventDetailsDocument,
  type LocalEventFragment,
  useCreateOrUpdateLocalEventPostMutation,
} from '@/graphql/generated/events';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useLocalEventPostingNavigation } from '../../useLocalEventPostingNavigation';
import { useLocalEventPostActionAnalytics } from '../analytics/useLocalEventPostActionAnalytics';
import { useEventPhotos } from '../photo/LocalEventPhotoProvider';
import type { LocalEventPostFormValues } from './eventPost';
import { localEventEditedCacheUpdater } from './localEventEditedCacheUpdater';
import { transformLocalEventPost } from './transformLocalEventPost';

/** Sends the photos, then the event. After a failure everything is as it was. */
export function usePostLocalEvent(draftId: string) {
  const client = useApolloClient();
  const [post] = useCreateOrUpdateLocalEventPostMutation();
  const [postedEvent, setPostedEvent] = useState<LocalEventFragment>();
  const { uploadPhotos, forgetPhoto } = useEventPhotos();
  const openOnTop = useOpenOnTop();
  const { startLoading, stopLoading } = useLoadingState();
  const { navigateToConfirmationScreen } = useLocalEventPostingNavigation();
  const { trackEventPostSuccess, trackEventPostFailure } = useLocalEventPostActionAnalytics();

  async function send(values: LocalEventPostFormValues) {
    startLoading();
    try {
      const photoIds = await uploadPhotos();
      const { data } = await post({
        variables: { input: transformLocalEventPost(values, photoIds) },
        update: localEventEditedCacheUpdater(values.id),
      });
      const { eventPosted } = data.createOrUpdateLocalEventPost;
      if (!eventPosted) throw new Error('Failed to post event');
      return eventPosted;
    } catch (error) {
      trackEventPostFailure(values, draftId, error);
      throw error;
    } finally {
      stopLoading();
    }
  }

  const { run: submitNewLocalEvent } = useAction(async (values: LocalEventPostFormValues) => {
    const event = await send(values);
    setPostedEvent(event);
    openOnTop(navigateToConfirmationScreen);
    forgetPhoto();
    trackEventPostSuccess(values, draftId, event.id);
    // The page of a changed event, and the feed of its town, may lie below the form.
    refetchOpen(client, LocalEventDetailsDocument, GetLocalEventFeedDocument);
  });

  return { submitNewLocalEvent, postedEvent };
}
