import { useIntl } from 'react-intl';
import { formatShortNumber } from '@/config/format/numbers';
import { CommunityElementNames } from '@/domain/community/communityNames';
import { useCommunityAnalytics } from '@/domain/community/useCommunityAnalytics';
import { CommunityPostVoteAction } from '@/graphql/generated/schema';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useHaptic } from '@/kit/core/hooks/useHaptic';
import { ThumbsUp } from '@/kit/core/icons/ThumbsUp';
import { ThumbsUpOutlined } from '@/kit/core/icons/ThumbsUpOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useIsLoggedIn } from '@/state/session/session';
import type { CommunityPost } from './CommunityPost';
import { postCardMessages as messages } from './postCard.messages';
import { useCommunityPostVoting } from './useCommunityPostVoting';

interface CommunityPostVoteProps {
  post: CommunityPost;
  testId?: string;
}

/** Says that a question or a reply is useful, and takes it back. */
export function CommunityPostVote({ post, testId = 'CommunityPostVote' }: CommunityPostVoteProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isLoggedIn = useIsLoggedIn();
  const { navigateToAuth } = useAuthNavigation();
  const { hapticFeedback } = useHaptic();
  const { trackUpVoteToggled } = useCommunityAnalytics();
  const { handleVote } = useCommunityPostVoting({ post });
  const hasUpVoted = Boolean(post.hasUpVoted);
  const label = formatMessage(hasUpVoted ? messages.removeUpVote : messages.addUpVote);
  const count = post.upVoteCount ? formatShortNumber(post.upVoteCount) : '';
  const Thumb = hasUpVoted ? ThumbsUp : ThumbsUpOutlined;

  function press() {
    if (!isLoggedIn) return navigateToAuth();
    const { UnUpVoteButton, UpVoteButton } = CommunityElementNames;
    trackUpVoteToggled(hasUpVoted ? UnUpVoteButton : UpVoteButton, Boolean(post.hasSaved));
    handleVote(hasUpVoted ? CommunityPostVoteAction.RemoveUpVote : CommunityPostVoteAction.AddUpVote);
    hapticFeedback(hasUpVoted ? 'light' : 'medium');
  }

  return (
    <ButtonBase
      aria-label={[label, count].filter(Boolean).join(', ')}
      aria-pressed={hasUpVoted}
      hitSlop={4}
      onClick={press}
      cx={[styles.root, hasUpVoted && styles.chosen]}
      testId={testId}
    >
      <Thumb fontSize="small" color={hasUpVoted ? 'primary' : 'inherit'} />
      {count ? (
        <Text variant="secondaryBody2" color={hasUpVoted ? 'primary' : 'secondary'}>
          {count}
        </Text>
      ) : null}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    minWidth: 48,
    height: 40,
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderRadius: shape.borderRadiusPill,
    borderColor: palette.common.limestone,
    backgroundColor: palette.common.quartz,
  },
  chosen: {
    borderColor: palette.common.rorazodOruraHover,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
}));
