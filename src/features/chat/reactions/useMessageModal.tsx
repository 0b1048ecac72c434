import { defineMessage, useIntl } from 'react-intl';
import type { ChatItem } from '@/data/transforms/chatRows';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { findLinks } from '@/kit/core/content/findLinks';
import { Divider } from '@/kit/core/Divider';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { Text } from '@/kit/core/Text';
import { openLink } from '@/navigation/openLink';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { copyText, copyTextMessage } from '../messages/copyText';
import { ChatMessageReactionMenu } from './ChatMessageReactionMenu';
import { useUpdateReaction } from './useUpdateReaction';

const openLinkMessage = defineMessage<{ link: string }>({
  id: 'screen.DiscussionReactionModal.openLink',
  defaultMessage: 'Open {link}',
  description: 'Follows a web or mail address that stands in a message',
});

const ENTRY = { height: 50, justifyContent: 'center' } as const;

/**
 * Opens what can be done with a text message: copy it, follow its links and, if somebody else wrote it, react to it.
 * To screen readers the whole message is one button, so that links within it are out of their reach.
 */
export function useMessageModal() {
  const { formatMessage } = useIntl();
  const { show, hide } = useBottomSheetModal();
  const { discussion } = useDiscussionData();
  const updateReaction = useUpdateReaction();

  return function openModal({ id, variant, message, reaction: current }: ChatItem) {
    const links = findLinks(message).filter(({ address }) => address);
    const reactions = variant === 'recipient' ? (discussion?.availableReactions ?? []) : [];

    function react(reaction: string) {
      hide();
      updateReaction(id, reaction === current ? null : reaction);
    }
    function copy() {
      hide();
      copyText(message);
    }

    show({
      name: '',
      testID: 'ChatMessageModal',
      isMenu: true,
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
          {links.map(({ start, text, address = '' }) => (
            <ButtonBase
              key={start}
              onClick={() => {
                hide();
                openLink(address, { otherSites: 'browser' });
              }}
              cx={ENTRY}
            >
              <Text noWrap>{formatMessage(openLinkMessage, { link: text })}</Text>
            </ButtonBase>
          ))}
          <ButtonBase onClick={copy} cx={ENTRY} testId="ChatMessageCopyText">
            <Text>{formatMessage(copyTextMessage)}</Text>
          </ButtonBase>
        </>
      ),
    });
  };
}
