import { formatDistanceToNowStrict } from 'date-fns';
import { useIntl } from 'react-intl';
import type { InboxItemContent } from '@/data/transforms/inboxItems';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { useClock } from '@/kit/core/hooks/useClock';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { VisualTag } from '@/kit/native/chat-tags/LDDiscussionVisualTagItem';
import { LDDiscussionVisualTagsRow } from '@/kit/native/chat-tags/LDDiscussionVisualTagsRow';
import { unreadMessage } from './dashboard.messages';

interface DiscussionRowProps {
  item: InboxItemContent;
  visualTags: readonly VisualTag[] | null;
  onClick: () => void;
}

const AVATAR = 48;

const badges = {
  deactivated: undefined,
  certalo: 'certalo',
  proSeller: 'proSeller',
  autoDealer: 'motors',
} as const;

/** Row with a buyer and their last message. */
export function DiscussionRow({ item, visualTags, onClick }: DiscussionRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { title = '', body, date, unread, user } = item;
  const type = user?.type;
  const age = useClock(() => date && formatDistanceToNowStrict(date, { addSuffix: true }));
  return (
    <>
      <ListItem onClick={onClick} cx={styles.row}>
        <AvatarBadge size={AVATAR} variant={type && badges[type]}>
          <Avatar size={AVATAR} src={user?.avatar.src} variant={type === 'proSeller' ? 'shop' : 'user'} />
        </AvatarBadge>
        <ListItemContent>
          <Text
            variant={unread ? 'primaryBody1' : 'primaryBody2'}
            aria-label={unread ? formatMessage(unreadMessage, { name: title }) : undefined}
            noWrap
          >
            {title}
          </Text>
          <Text variant="secondaryBody2" color="secondary" noWrap>
            {body}
          </Text>
        </ListItemContent>
        {age && (
          <Text variant="tertiaryBody2" color="secondary">
            {age}
          </Text>
        )}
      </ListItem>
      {/* Tags stand beside the button, not in it: they have buttons of their own. */}
      {visualTags && visualTags.length > 0 && (
        <Box cx={styles.tags}>
          <LDDiscussionVisualTagsRow tags={visualTags} />
        </Box>
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** A dealer's badge hangs below the picture. */
  row: { paddingVertical: spacing(1.5) },
  tags: { marginTop: -spacing(0.5), paddingLeft: spacing(4) + AVATAR, paddingBottom: spacing(1.5) },
}));
