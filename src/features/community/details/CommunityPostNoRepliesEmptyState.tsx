import { useIntl } from 'react-intl';
import { EmptyState } from '@/kit/core/EmptyState';
import { CommunityOutlinedIcon } from '@/kit/core/icons/CommunityOutlinedIcon';
import { detailsMessages as messages } from './details.messages';

/** Stands in place of the replies while there are none. */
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
