import { useIntl } from 'react-intl';
import { MyEventsAnalyticsElementName as Element } from '@/domain/local-events/localEventsNames';
import { useActionSheet } from '@/frame/useActionSheet';
import { useLocalEventPostingNavigation } from '../useLocalEventPostingNavigation';
import { useShareLocalEvent } from '../useShareLocalEvent';
import { myEventsMessages as messages } from './myEvents.messages';
import { useDeleteLocalEvent } from './useDeleteLocalEvent';
import { useMyLocalEventsAnalytics } from './useMyLocalEventsAnalytics';

const ShareIndex = 0;
const DeleteIndex = 1;
const CancelIndex = 2;

/** Actions for the user's own event. */
export function useMyEventActions({ id }: { id: string }) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const { trackButtonClick } = useMyLocalEventsAnalytics();
  const { navigateToPostLocalEvent } = useLocalEventPostingNavigation();
  const { shareLocalEvent } = useShareLocalEvent();
  const { askToDelete } = useDeleteLocalEvent(id);

  function run(index: number) {
    if (index === ShareIndex) {
      trackButtonClick(Element.Share, id);
      shareLocalEvent(id);
    } else if (index === DeleteIndex) {
      trackButtonClick(Element.InitiateDelete, id);
      askToDelete();
    }
  }

  return {
    handleEditEvent() {
      trackButtonClick(Element.EditEvent, id);
      navigateToPostLocalEvent({ eventId: id });
    },
    showActionSheet: () =>
      show(
        {
          options: [messages.share, messages.delete, messages.cancel].map((label) => formatMessage(label)),
          destructiveButtonIndex: DeleteIndex,
          cancelButtonIndex: CancelIndex,
        },
        run,
      ),
  };
}
