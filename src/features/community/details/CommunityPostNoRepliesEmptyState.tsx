import { useIntl } from 'react-intl';
import { EmptyState } from '@/kit/core/EmptyState';
import { CommunityOutlinedIcon } from '@/kit/core/icons/CommunityOutlinedIcon';
import { detailsMessages as messages } from './details.messages';

/** Where replies would stand. */
export function CommunityPostNoRepliesEmptyState({ isPoster }: { isPoster: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      icon={<CommunityOutlinedIcon fontSize="large" color="secondary" />}
      title={formatMessage(messages.noRepliesTitle)}
      description={formatMessage(isPoster ? messages.noRepliesForAuthor : messages.noRepliesForOthers)}
      testId="CommunityPostNoRepliesEmptyState"
    />
  );
}
