import { useApolloClient } from '@apollo/client/react';
import type { FormikProps } from 'formik';
import { type RefObject, useState } from 'react';
import { refetchOpen } from '@/data/cache/refetchOpen';
import { useAction } from '@/frame/useAction';
import {
  GetLocalEventFeedDocument,
  LocalEventDetailsDocument,
  type LocalEventFragment,
  useCreateOrUpdateLocalEventPostMutation,
} from '@/graphql/generated/events';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useWhenLeft } from '@/navigation/useWhenLeft';
import { useLocalEventPostingNavigation } from '../../useLocalEventPostingNavigation';
import { useLocalEventPostActionAnalytics } from '../analytics/useLocalEventPostActionAnalytics';
import { useEventPhotos } from '../photo/LocalEventPhotoProvider';
import type { LocalEventPostFormValues } from './eventPost';
import { localEventEditedCacheUpdater } from './localEventEditedCacheUpdater';
import type { EventPhotoIds } from './transformLocalEventPost';
import { useEventInput } from './useEventInput';

/**
 * Sends the photos, then the event as it is filled in by then. After a failure everything is as it was, and whoever leaves
 * while photos are on their way posts nothing.
 */
export function usePostLocalEvent(
  draftId: string,
  form: RefObject<FormikProps<LocalEventPostFormValues> | null>,
  onForm: RefObject<ReturnType<typeof useOpenOnTop> | null>,
) {
  const client = useApolloClient();
  const [post] = useCreateOrUpdateLocalEventPostMutation();
  const createInput = useEventInput();
  const [postedEvent, setPostedEvent] = useState<LocalEventFragment>();
  const { uploadPhotos, forgetPhoto } = useEventPhotos();
  const { run: waitForPhotos, cancel: stopWaiting } = useLatestCall(() =>
    uploadPhotos(() => new Promise<void>((resolve) => onForm.current?.(resolve))),
  );
  useWhenLeft(stopWaiting);
  const openOnTop = useOpenOnTop();
  const { startLoading, stopLoading } = useLoadingState();
  const { navigateToConfirmationScreen } = useLocalEventPostingNavigation();
  const { trackEventPostSuccess, trackEventPostFailure } = useLocalEventPostActionAnalytics();

  async function send(values: LocalEventPostFormValues, photoIds: EventPhotoIds) {
    startLoading();
    try {
      const { data } = await post({
        variables: { input: await createInput(values, photoIds) },
        update: localEventEditedCacheUpdater(values.id),
      });
      const { eventPosted } = data.createOrUpdateLocalEventPost;
      if (!eventPosted) throw new Error('Failed to post event');
      return eventPosted;
    } finally {
      stopLoading();
    }
  }

  const { run: submitNewLocalEvent } = useAction(async (checked: LocalEventPostFormValues) => {
    let values = checked;
    try {
      const photoIds = await waitForPhotos();
      if (!photoIds) return;
      if (form.current && form.current.values !== checked) {
        values = form.current.values;
        if (Object.keys(await form.current.validateForm()).length > 0) return;
      }
      const event = await send(values, photoIds);
      setPostedEvent(event);
      openOnTop(navigateToConfirmationScreen);
      forgetPhoto();
      trackEventPostSuccess(values, draftId, event.id);
    } catch (error) {
      trackEventPostFailure(values, draftId, error);
      throw error;
    }
    // The page of a changed event, and the feed of its town, may lie below the form.
    refetchOpen(client, LocalEventDetailsDocument, GetLocalEventFeedDocument);
  });

  return { submitNewLocalEvent, postedEvent };
}
