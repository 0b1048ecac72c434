import { useIntl } from 'react-intl';
import Animated from 'react-native-reanimated';
import { useFloatOnTabBar } from '@/frame/bottom-tab/useFloatOnTabBar';
import { Button } from '@/kit/core/Button';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { randomUUID } from '@/platform/device/random';
import { entryMessages as messages } from './entry.messages';
import { ServicesPostOrigin } from './servicePostNames';
import { useServicePostingAnalytics } from './useServicePostingAnalytics';
import { useServicePostingNavigation } from './useServicePostingNavigation';

interface ServicePostingActionsRowProps {
  /** Screen on which the button stands. On the home page it moves with the tab bar. */
  origin?: ServicesPostOrigin;
  cx?: Cx;
  testId?: string;
}

/** Lets people offer a service of their own. */
export function ServicePostingActionsRow({
  origin = ServicesPostOrigin.ServicesHomeFeed,
  cx,
  testId = 'ServicePostingActionsRow',
}: ServicePostingActionsRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { white } = useTheme().palette.common;
  const { trackServicePostFABClick } = useServicePostingAnalytics();
  const { navigateToPostServiceOverview } = useServicePostingNavigation();
  const isOnHomePage = origin === ServicesPostOrigin.ServicesHomeFeed;
  const slide = useFloatOnTabBar(isOnHomePage);

  function post() {
    navigateToPostServiceOverview();
    trackServicePostFABClick(randomUUID(), origin);
  }

  return (
    <Animated.View style={[styles.root, cx, slide]} testID={testId}>
      <Button
        startIcon={<PostNewListingOutlined htmlColor={white} fontSize="small" />}
        labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH, cx: { color: white } }}
        onClick={post}
        cx={styles.button}
      >
        {formatMessage(isOnHomePage ? messages.postAService : messages.post)}
      </Button>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { position: 'absolute', right: spacing(2), bottom: spacing(2.5), zIndex: 1 },
  button: { backgroundColor: palette.common.obsidian },
}));
