import { formatDistanceToNowStrict } from 'date-fns';
import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { unreadMessage } from './dashboard.messages';
import type { SellingDiscussion } from './useGetSellingDiscussions';

interface DiscussionRowProps {
  discussion: SellingDiscussion;
  onClick: (discussion: SellingDiscussion) => void;
}

/** What a buyer has written last. */
export function DiscussionRow({ discussion, onClick }: DiscussionRowProps) {
  const { formatMessage } = useIntl();
  const { buyer, lastMessageText, lastPostDate, readStatus, visualTags } = discussion;
  const name = buyer?.name ?? '';
  const posted = Number(lastPostDate);
  const isUnread = posted > Number(readStatus?.lastReadDate);
  const tags = visualTags?.flatMap(({ displayText }) => displayText ?? []) ?? [];
  return (
    <ListItem onClick={() => onClick(discussion)}>
      <Avatar src={buyer?.avatars?.squareImage} variant={buyer?.isBusinessAccount ? 'shop' : 'user'} />
      <ListItemContent>
        <Text
          variant={isUnread ? 'primaryBody1' : 'primaryBody2'}
          aria-label={isUnread ? formatMessage(unreadMessage, { name }) : undefined}
          noWrap
        >
          {[name, ...tags].join(' · ')}
        </Text>
        <Text variant="secondaryBody2" color="secondary" noWrap>
          {lastMessageText}
        </Text>
      </ListItemContent>
      {posted > 0 && (
        <Text variant="tertiaryBody2" color="secondary">
          {formatDistanceToNowStrict(posted * 1000, { addSuffix: true })}
        </Text>
      )}
    </ListItem>
  );
}
