import { useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { type LocalMessage, selectFailedMessages } from '@/state/slices/messages';
import { store } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { copyText, copyTextMessage } from '../messages/copyText';
import { useDeliverMessage } from '../sending/useDeliverMessage';
import { useExplainRefusal } from '../sending/useExplainRefusal';
import { useFailedMessage } from '../sending/useFailedMessage';
import { failedMessageMessages as messages } from './failedMessage.messages';

/** Lets the user send a failed message again, take its text elsewhere or give it up. */
export function useFailedMessageActions() {
  const { formatMessage } = useIntl();
  const { conversationKey } = useDiscussionData();
  const { clearFailedMessageValue } = useFailedMessage();
  const deliverMessage = useDeliverMessage();
  const explainRefusal = useExplainRefusal();
  const { show } = useActionSheet();

  const find = (id: string) =>
    selectFailedMessages(store.getState())[conversationKey]?.find((failed) => failed.id === id);

  async function tryAgain(failed: LocalMessage) {
    // It may have turned out to be delivered, or been sent again, since the sheet was opened.
    if (!find(failed.id)) return;
    clearFailedMessageValue(failed.id);
    const undelivered = await deliverMessage(failed);
    if (undelivered) explainRefusal(undelivered.error);
  }

  return function openFailedMessage(id: string) {
    const failed = find(id);
    if (!failed) return;
    const { text } = failed;
    const actions = [
      { label: messages.tryAgain, run: () => tryAgain(failed) },
      ...(text ? [{ label: copyTextMessage, run: () => copyText(text) }] : []),
      { label: messages.remove, run: () => clearFailedMessageValue(id) },
    ];
    show(
      {
        title: formatMessage(messages.title),
        options: [...actions.map(({ label }) => label), messages.cancel].map((label) => formatMessage(label)),
        destructiveButtonIndex: actions.length - 1,
        cancelButtonIndex: actions.length,
      },
      (choice) => actions[choice]?.run(),
    );
  };
}
