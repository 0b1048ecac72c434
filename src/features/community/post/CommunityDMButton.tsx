import { useIntl } from 'react-intl';
import { useP2pChat } from '@/domain/chat/useP2pChat';
import { IconButton } from '@/kit/core/IconButton';
import { CommunityDMIcon } from './CommunityDMIcon';
import { postCardMessages as messages } from './postCard.messages';

interface CommunityDMButtonProps {
  /** Id of the post's author. */
  userId: string;
  testId?: string;
}

/** Begins a chat with whoever wrote a post. */
export function CommunityDMButton({ userId, testId = 'CommunityDMButton' }: CommunityDMButtonProps) {
  const { formatMessage } = useIntl();
  const { navigateToP2pChat } = useP2pChat();
  return (
    <IconButton
      aria-label={formatMessage(messages.startDM)}
      onClick={() => navigateToP2pChat({ otherUserId: userId })}
      testId={testId}
    >
      <CommunityDMIcon />
    </IconButton>
  );
}
