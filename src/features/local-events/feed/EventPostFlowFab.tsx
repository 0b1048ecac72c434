import { useIntl } from 'react-intl';
import Animated from 'react-native-reanimated';
import { MyEventsAnalyticsElementName } from '@/domain/local-events/localEventsNames';
import { useFloatOnTabBar } from '@/frame/bottom-tab/useFloatOnTabBar';
import { Button } from '@/kit/core/Button';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { useMyLocalEventsAnalytics } from '../my-events/useMyLocalEventsAnalytics';
import { useLocalEventPostingNavigation } from '../useLocalEventPostingNavigation';
import { postButtonMessages as messages } from './feed.messages';

const icons = { postLong: PlusOutlined, edit: EditOutlined, postShort: PostNewListingOutlined };

interface EventPostFlowFabProps {
  variant?: keyof typeof icons;
  /** Id of the event to change. */
  eventId?: string;
  /** Screen that the button floats over. */
  origin: string;
  cx?: Cx;
  testId?: string;
}

/** Lets people post an event, or change one of theirs. */
export function EventPostFlowFab({
  variant = 'postLong',
  eventId,
  origin,
  cx,
  testId = 'EventPostFlowFab',
}: EventPostFlowFabProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { white } = useTheme().palette.common;
  const { trackButtonClick } = useMyLocalEventsAnalytics();
  const { navigateToPostLocalEvent } = useLocalEventPostingNavigation();
  const Icon = icons[variant];
  // The tab bar lies over the home feed only: the button moves with it there.
  const slide = useFloatOnTabBar(origin === LocalEventsRoute.LocalEvents);

  function press() {
    if (eventId) trackButtonClick(MyEventsAnalyticsElementName.EditEvent, eventId);
    navigateToPostLocalEvent({ eventId });
  }

  return (
    <Animated.View style={[styles.root, cx, slide]}>
      <Button
        startIcon={<Icon htmlColor={white} fontSize="small" />}
        labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH, cx: { color: white } }}
        onClick={press}
        cx={styles.button}
        testId={testId}
      >
        {formatMessage(messages[variant])}
      </Button>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { position: 'absolute', right: spacing(2), bottom: spacing(2), zIndex: 1 },
  button: { backgroundColor: palette.common.obsidian },
}));
