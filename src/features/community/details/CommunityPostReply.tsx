import { PreviewCard } from '@/domain/chat/PreviewCard';
import { useTransformLinkPreviewToCardProps } from '@/domain/chat/useTransformLinkPreviewToCardProps';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';
import { CommunityDMButton } from '../post/CommunityDMButton';
import { type CommunityPost, getLinkPreview, useIsOwnPost } from '../post/CommunityPost';
import { CommunityPostActionsMenu } from '../post/CommunityPostActionsMenu';
import { CommunityPostUserHeader } from '../post/CommunityPostUserHeader';
import { CommunityPostVote } from '../post/CommunityPostVote';
import { useCommunityLinkPreviewLinkReplacement } from '../post/linkReplacement';
import { useCommunityPostDMButton } from '../post/useCommunityPostDMButton';
import { useCommunityLinkPreview } from '../useCommunityLinkPreview';
import { FlashingRow } from './FlashingRow';

interface CommunityPostReplyProps {
  post: CommunityPost;
  /** The question that the post replies to. */
  parentPost: CommunityPost;
  highlight: boolean;
  /** True until the server has sent the reply back: nobody can vote on it. */
  isLocalOnly?: boolean;
  testId?: string;
}

/** A neighbor's reply to a question. */
export function CommunityPostReply({
  post,
  parentPost,
  highlight,
  isLocalOnly = false,
  testId = 'CommunityPostReply',
}: CommunityPostReplyProps) {
  const styles = useStyles();
  const { poster } = post;
  const isOwn = useIsOwnPost(post);
  const showDMButton = useCommunityPostDMButton() && !isOwn;
  const { isEnabled } = useCommunityLinkPreview();
  const { description } = useCommunityLinkPreviewLinkReplacement(post, isEnabled);
  const navigateToActionPath = useNavigateToActionPath();
  const { transformLinkToCard } = useTransformLinkPreviewToCardProps({
    onClick: ({ actionPath }) => actionPath && navigateToActionPath(actionPath),
  });
  const card = isEnabled ? transformLinkToCard(getLinkPreview(post)) : undefined;

  return (
    <FlashingRow flashes={highlight}>
      <Box cx={styles.root} testId={testId}>
        <Box cx={styles.header}>
          {poster && (
            <CommunityPostUserHeader
              poster={poster}
              postDate={post.postDate}
              isReply
              includeLocation
              wrapped
              cx={styles.author}
            />
          )}
          {showDMButton && poster && <CommunityDMButton userId={String(poster.userId)} />}
          <CommunityPostActionsMenu post={post} parentPost={parentPost} />
        </Box>
        <Box cx={styles.content}>
          {card && <PreviewCard {...card} cx={[styles.card, description ? styles.aboveText : undefined]} />}
          {description ? (
            <Box cx={[styles.bubble, isOwn && styles.own, card && styles.belowCard]}>
              <Text cx={isOwn ? styles.ownText : styles.text}>{description}</Text>
            </Box>
          ) : null}
          {!isLocalOnly && (
            <Box cx={styles.vote}>
              <CommunityPostVote post={post} />
            </Box>
          )}
        </Box>
      </Box>
    </FlashingRow>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { paddingTop: spacing(1), paddingBottom: spacing(0.5) },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing(2), paddingRight: spacing(0.5) },
  author: { flexGrow: 1 },
  /** The reply lines up with its author's name, not with their picture. */
  content: { alignItems: 'flex-start', marginLeft: spacing(7), marginRight: spacing(2) },
  bubble: {
    padding: spacing(1, 1.5),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.limestone,
  },
  own: { backgroundColor: palette.primary.main },
  text: { color: palette.common.obsidian },
  ownText: { color: palette.common.alwaysLight },
  card: { alignSelf: 'stretch', backgroundColor: palette.common.limestone },
  /** Text and link card together look like one bubble. */
  aboveText: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  belowCard: { alignSelf: 'stretch', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  vote: { marginTop: spacing(0.5) },
}));
