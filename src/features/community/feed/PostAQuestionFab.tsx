import { useIntl } from 'react-intl';
import Animated from 'react-native-reanimated';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { useFloatOnTabBar } from '@/frame/bottom-tab/useFloatOnTabBar';
import { FloatingActionButton } from '@/kit/core/FloatingActionButton';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { feedMessages as messages } from './feed.messages';

/** Stands on the tab bar, and sinks with it. */
export function PostAQuestionFab({ testId = 'PostAQuestionFab' }: { testId?: string }) {
  const styles = useStyles();
  const slide = useFloatOnTabBar();
  return (
    <Animated.View style={[styles.root, slide]}>
      <NonAnimatedPostAQuestionFab testId={testId} />
    </Animated.View>
  );
}

function NonAnimatedPostAQuestionFab({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { navigateToCreatePost } = useCommunityNavigation();
  return (
    <FloatingActionButton
      title={formatMessage(messages.postAQuestion)}
      icon={PlusOutlined}
      buttonProps={{ size: 'medium' }}
      onClick={() => navigateToCreatePost()}
      testId={testId}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { position: 'absolute', right: spacing(2), bottom: spacing(2), zIndex: 1 },
}));
