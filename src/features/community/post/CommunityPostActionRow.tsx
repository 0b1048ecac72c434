import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { Export } from '@/kit/core/icons/Export';
import { InboxOutlined } from '@/kit/core/icons/InboxOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { CommunityPost } from './CommunityPost';
import { CommunityPostVote } from './CommunityPostVote';
import { postCardMessages as messages, replyCountMessage } from './postCard.messages';
import { useShareCommunityPost } from './useShareCommunityPost';

interface CommunityPostActionRowProps {
  post: CommunityPost;
  interactive: boolean;
  includeAddReplyButton: boolean;
  onOpen: (options?: { autofocusCommentInput: true }) => void;
}

/** Below a question: its replies, and either a reply of one's own or sharing it. */
export function CommunityPostActionRow({
  post,
  interactive,
  includeAddReplyButton,
  onOpen,
}: CommunityPostActionRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { sharePost } = useShareCommunityPost(post);
  return (
    <Box cx={styles.root}>
      {includeAddReplyButton && (
        <Button
          variant="tertiary"
          onClick={() => onOpen({ autofocusCommentInput: true })}
          cx={styles.wide}
          testId="CommunityPostCard.AddReply"
        >
          {formatMessage(messages.addReply)}
        </Button>
      )}
      <ReplyCount
        replyCount={post.replyCount ?? 0}
        withWord={!includeAddReplyButton}
        onClick={interactive ? () => onOpen() : undefined}
      />
      {!includeAddReplyButton && (
        <>
          <Box cx={styles.wide} />
          <IconButton
            aria-label={formatMessage(messages.share)}
            onClick={sharePost}
            testId="CommunityPostCard.Share"
          >
            <Export />
          </IconButton>
        </>
      )}
      <CommunityPostVote post={post} />
    </Box>
  );
}

interface ReplyCountProps {
  replyCount: number;
  withWord: boolean;
  /** Press on the count; missing where the replies stand below. */
  onClick?: () => void;
}

function ReplyCount({ replyCount, withWord, onClick }: ReplyCountProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  if (!replyCount) return null;
  const word = formatMessage(replyCount > 1 ? messages.replies : messages.reply);
  const content = (
    <>
      <InboxOutlined fontSize="small" color="secondary" />
      <Text variant="secondaryBody2" color="secondary">
        {withWord ? `${replyCount} ${word}` : replyCount}
      </Text>
    </>
  );
  return onClick ? (
    <ButtonBase
      aria-label={formatMessage(replyCountMessage, { replyCount })}
      hitSlop={4}
      onClick={onClick}
      cx={styles.count}
      testId="CommunityPostCard.ReplyCount"
    >
      {content}
    </ButtonBase>
  ) : (
    <Box cx={styles.count} testId="CommunityPostCard.ReplyCount">
      {content}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingTop: spacing(0.5),
    paddingBottom: spacing(1.5),
  },
  wide: { flexGrow: 1 },
  count: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5), minHeight: 40 },
}));
