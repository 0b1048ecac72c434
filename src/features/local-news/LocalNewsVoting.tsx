import { useIsFocused, useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import type { TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLocalNewsAnalytics } from '@/domain/local-news/useLocalNewsAnalytics';
import type { LocalNewsFragment } from '@/graphql/generated/news';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { ThumbsDown } from '@/kit/core/icons/ThumbsDown';
import { ThumbsDownOutlined } from '@/kit/core/icons/ThumbsDownOutlined';
import { ThumbsUp } from '@/kit/core/icons/ThumbsUp';
import { ThumbsUpOutlined } from '@/kit/core/icons/ThumbsUpOutlined';
import { KeyframeConfigs } from '@/kit/core/KeyframeConfigs';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useIsLoggedIn } from '@/state/session/session';
import { LocalNewsVotingActions, selectLocalNews, updateLocalNewsVoting } from '@/state/slices/localNews';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { newsMessages as messages } from './news.messages';

interface LocalNewsVotingProps {
  localNews: LocalNewsFragment;
  /** Color of the thumbs that aren't chosen. */
  color?: TextStyle['color'];
  testId?: string;
}

const { AddUpVote, AddDownVote, RemoveUpVote, RemoveDownVote } = LocalNewsVotingActions;

/** Thumbs with which readers rate an article. The vote stays on the device. */
export function LocalNewsVoting({ localNews, color, testId = 'LocalNewsVoting' }: LocalNewsVotingProps) {
  const { formatMessage } = useIntl();
  const { rorazodOrura } = useTheme().palette.common;
  const { name: screenName } = useRoute();
  const isFocused = useIsFocused();
  const isLoggedIn = useIsLoggedIn();
  const dispatch = useAppDispatch();
  const { navigateToAuth } = useAuthNavigation();
  const { logArticleInteraction } = useLocalNewsAnalytics();
  const vote = useAppSelector(selectLocalNews).votes[localNews.id];
  const { hasUpVoted = false, hasDownVoted = false } = vote ?? {};
  const tint = color ? { color } : undefined;

  const press = (votingAction: LocalNewsVotingActions, actionType: AnalyticsActionType) => () => {
    const handleVote = () => dispatch(updateLocalNewsVoting({ newsId: localNews.id, votingAction }));
    if (isLoggedIn) handleVote();
    else navigateToAuth({ onSuccessfulAuth: handleVote });
    logArticleInteraction(localNews, actionType, screenName);
  };

  return (
    <Box cx={{ flexDirection: 'row' }} testId={testId}>
      <IconButton
        aria-label={formatMessage(messages.upVote)}
        aria-pressed={hasUpVoted}
        onClick={press(hasUpVoted ? RemoveUpVote : AddUpVote, AnalyticsActionType.Like)}
        testId={`${testId}.UpVote`}
      >
        {hasUpVoted ? (
          // In a feed that the article covers, browsers would leave the animated thumb in a wrong place.
          <Animated.View entering={isFocused ? KeyframeConfigs.ZoomInFadeIn : undefined}>
            <ThumbsUp htmlColor={rorazodOrura} />
          </Animated.View>
        ) : (
          <ThumbsUpOutlined cx={tint} />
        )}
      </IconButton>
      <IconButton
        aria-label={formatMessage(messages.downVote)}
        aria-pressed={hasDownVoted}
        onClick={press(hasDownVoted ? RemoveDownVote : AddDownVote, AnalyticsActionType.Dislike)}
        testId={`${testId}.DownVote`}
      >
        {hasDownVoted ? <ThumbsDown htmlColor={rorazodOrura} /> : <ThumbsDownOutlined cx={tint} />}
      </IconButton>
    </Box>
  );
}
