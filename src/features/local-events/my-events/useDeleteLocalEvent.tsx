import { useIntl } from 'react-intl';
import { MyEventsAnalyticsElementName as Element } from '@/domain/local-events/localEventsNames';
import { useAction } from '@/frame/useAction';
import { useDeleteLocalEventPostMutation } from '@/graphql/generated/events';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { myEventsMessages as messages } from './myEvents.messages';
import { useMyLocalEventsAnalytics } from './useMyLocalEventsAnalytics';

/** Cached types of an event in lists and on pages; all of them let go of one that is deleted. */
const RECORDS = ['MyLocalEvent', 'LocalEvent', 'LocalEventDetails'];

export function useDeleteLocalEvent(id: string) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const { showToast } = useProvideToast();
  const { alwaysLight } = useTheme().palette.common;
  const { trackButtonClick } = useMyLocalEventsAnalytics();
  const [deletePost] = useDeleteLocalEventPostMutation({
    update(cache) {
      for (const __typename of RECORDS) cache.evict({ id: cache.identify({ __typename, id }) });
      cache.gc();
    },
  });

  const { run: deleteEvent } = useAction(async () => {
    await deletePost({ variables: { input: { localEventId: id } } });
    showToast({ title: formatMessage(messages.deleted), icon: <CheckOutlined htmlColor={alwaysLight} /> });
  });

  return {
    askToDelete: () =>
      openAcknowledgeDialog({
        title: formatMessage(messages.deleteTitle),
        description: formatMessage(messages.deleteDescription),
        action: {
          label: formatMessage(messages.confirmDelete),
          destructive: true,
          onPress() {
            trackButtonClick(Element.ConfirmDelete, id);
            deleteEvent();
          },
        },
        cancelAction: {
          label: formatMessage(messages.deleteDialogCancel),
          onPress: () => trackButtonClick(Element.CancelDelete, id),
        },
      }),
  };
}
