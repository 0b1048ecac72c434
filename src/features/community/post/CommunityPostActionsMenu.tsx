import { useIntl } from 'react-intl';
import { IconButton } from '@/kit/core/IconButton';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { postCardMessages as messages } from './postCard.messages';
import { type CommunityPostActionsOptions, useCommunityPostActions } from './useCommunityPostActions';

/** Shares, reports and removes a post. */
export function CommunityPostActionsMenu({
  testId = 'CommunityPostActionsMenu',
  ...options
}: CommunityPostActionsOptions & { testId?: string }) {
  const { formatMessage } = useIntl();
  const { showActionSheet } = useCommunityPostActions(options);
  return (
    <IconButton aria-label={formatMessage(messages.moreActions)} onClick={showActionSheet} testId={testId}>
      <Ellipsis color="secondary" />
    </IconButton>
  );
}
