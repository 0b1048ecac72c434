import { useIntl } from 'react-intl';
import type { ChatItem } from '@/data/transforms/chatRows';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { openLink } from '@/navigation/openLink';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ChatMessage } from '../messages/ChatMessage';
import { ImageMessage } from '../messages/ImageMessage';
import { ownMessage } from '../messages/messageKinds.messages';
import type { DiscussionRow } from './buildChatRows';
import { DiscussionMeetupMessage } from './DiscussionMeetupMessage';
import { DiscussionSystemMessage } from './DiscussionSystemMessage';

interface DiscussionMessageItemProps {
  message: DiscussionRow;
  index: number;
  /** Name of the other person. */
  name?: string | null;
  isPremium: boolean;
  /** Asks what shall become of a message that couldn't be sent. */
  onClickFailed: (id: string) => void;
  /** Offers what can be done with a text; absent where nobody may answer. */
  openModal?: (message: ChatItem) => void;
}

const openAddress = (address: string) => {
  openLink(address, { otherSites: 'browser' });
};

/** One row of a conversation, whatever kind of message it is. */
export function DiscussionMessageItem({ index, name, ...props }: DiscussionMessageItemProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const writers: Record<string, string | undefined> = {
    sender: formatMessage(ownMessage),
    recipient: name ?? undefined,
  };
  return (
    // Screen readers need to hear who writes: others see it by sides and colours.
    <Box
      role="group"
      aria-label={writers[props.message.item.variant]}
      testId={`DiscussionMessageItem.${index}`}
      cx={styles.root}
    >
      <MessageByKind {...props} />
    </Box>
  );
}

function MessageByKind({
  message: { variant, item },
  isPremium,
  onClickFailed,
  openModal,
}: Omit<DiscussionMessageItemProps, 'index' | 'name'>) {
  switch (variant) {
    case 'system':
      return <DiscussionSystemMessage item={item} />;
    case 'location':
      return <DiscussionMeetupMessage item={item} />;
    case 'image': {
      const { preview, ...image } = item;
      const { src: photoUri, alt } = preview;
      const openPhoto = photoUri
        ? () => LDNavigation.navigateToRoute(LDNavigableRoute.PhotoPreview, { photoUri, alt })
        : undefined;
      return <ImageMessage {...image} onClick={image.status === 'failed' ? onClickFailed : openPhoto} />;
    }
    default:
      return (
        <ChatMessage
          {...item}
          testId="DiscussionChatMessage"
          isPremium={isPremium}
          showReactionButton={openModal !== undefined && !item.reaction}
          onClick={item.status === 'failed' ? onClickFailed : openModal && (() => openModal(item))}
          AutoLinkProps={{ onLinkPress: openAddress }}
        />
      );
  }
}

const useStyles = makeStyles(({ spacing }) => ({ root: { paddingHorizontal: spacing(2) } }));
