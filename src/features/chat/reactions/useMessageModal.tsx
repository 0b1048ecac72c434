import { defineMessage, useIntl } from 'react-intl';
import type { ChatItem } from '@/data/transforms/chatRows';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { Text } from '@/kit/core/Text';
import { clipboard } from '@/platform/clipboard';
import { logError } from '@/platform/debugLog';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { ChatMessageReactionMenu } from './ChatMessageReactionMenu';
import { useUpdateReaction } from './useUpdateReaction';

const copyMessage = defineMessage({
  id: 'screen.DiscussionReactionModal.copy',
  defaultMessage: 'Copy text',
  description: 'Puts the text of a message on the clipboard',
});

/** Opens what can be done with a text message: copy it and, if somebody else wrote it, react to it. */
export function useMessageModal() {
  const { formatMessage } = useIntl();
  const { show, hide } = useBottomSheetModal();
  const { discussion } = useDiscussionData();
  const { run: updateReaction } = useUpdateReaction();

  return function openModal({ id, variant, message, reaction: current }: ChatItem) {
    const reactions = variant === 'recipient' ? (discussion?.availableReactions ?? []) : [];

    function react(reaction: string) {
      hide();
      updateReaction(id, reaction === current ? null : reaction);
    }
    function copy() {
      hide();
      clipboard.setText(message).catch((error) => logError(error, 'copying a message'));
    }

    show({
      name: '',
      BottomSheetProps: { 'aria-label': message },
      content: () => (
        <>
          {reactions.length > 0 && (
            <>
              <ChatMessageReactionMenu
                reactions={reactions}
                currentMessageReaction={current}
                onTapReactionButton={react}
              />
              <Divider />
            </>
          )}
          <ButtonBase onClick={copy} cx={{ height: 50, justifyContent: 'center' }}>
            <Text>{formatMessage(copyMessage)}</Text>
          </ButtonBase>
        </>
      ),
    });
  };
}
