import { useIntl } from 'react-intl';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { Alert } from '@/platform/alert';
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

  async function tryAgain(id: string) {
    const failed = selectFailedMessages(store.getState())[conversationKey]?.find((copy) => copy.id === id);
    if (!failed) return;
    clearFailedMessageValue(id);
    try {
      await postMessage(failed.text);
    } catch (error) {
      saveFailedMessageValue(failed);
      LDCommonNavs.presentError({ error });
    }
  }

  return (id: string) =>
    Alert.alert(formatMessage(messages.title), undefined, [
      { text: formatMessage(messages.cancel), style: 'cancel' },
      {
        text: formatMessage(messages.remove),
        style: 'destructive',
        onPress: () => clearFailedMessageValue(id),
      },
      { text: formatMessage(messages.tryAgain), onPress: () => tryAgain(id) },
    ]);
}
