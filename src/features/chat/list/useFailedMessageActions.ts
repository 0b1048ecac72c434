import { useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { selectFailedMessages } from '@/state/slices/messages';
import { store } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useFailedMessage } from '../sending/useFailedMessage';
import { usePostMessage } from '../sending/usePostMessage';
import { failedMessageMessages as messages } from './failedMessage.messages';

/** Lets the user send a failed message again or give it up. */
export function useFailedMessageActions() {
  const { formatMessage } = useIntl();
  const { conversationKey } = useDiscussionData();
  const { saveFailedMessageValue, clearFailedMessageValue } = useFailedMessage();
  const postMessage = usePostMessage();
  const { show } = useActionSheet();

  async function tryAgain(id: string) {
    const failed = selectFailedMessages(store.getState())[conversationKey]?.find((copy) => copy.id === id);
    if (!failed) return;
    clearFailedMessageValue(id);
    try {
      await postMessage(failed.text, failed.sendId);
    } catch (error) {
      saveFailedMessageValue(failed);
      LDCommonNavs.presentError({ error });
    }
  }

  return (id: string) =>
    show(
      {
        title: formatMessage(messages.title),
        options: [messages.tryAgain, messages.remove, messages.cancel].map((label) => formatMessage(label)),
        destructiveButtonIndex: 1,
        cancelButtonIndex: 2,
      },
      (choice) => {
        if (choice === 0) tryAgain(id);
        if (choice === 1) clearFailedMessageValue(id);
      },
    );
}
