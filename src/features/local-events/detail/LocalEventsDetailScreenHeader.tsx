import { useIntl } from 'react-intl';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type DetailHeaderScroll,
  useAnimatedDetailHeaderStyle,
} from '@/domain/listing/useAnimatedItemDetailHeader';
import { useDetailHeaderStyles } from '@/domain/listing/useDetailHeaderStyles';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { detailMessages as messages } from './detail.messages';
import { useLocalEventDetailData } from './LocalEventDetailContext';
import { useHasEventImage } from './LocalEventDetailsImage';

/** Header on the event's picture, if it has one: at first only the way back, then also the title. */
export function LocalEventsDetailScreenHeader({
  testId = 'LocalEventsDetailScreenHeader',
  ...scroll
}: DetailHeaderScroll & { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useDetailHeaderStyles();
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const { goBack } = useStackNavigation();
  const { localEventDetails, error } = useLocalEventDetailData();
  const { title, formattedDate } = localEventDetails ?? {};
  const isFloating = useHasEventImage() && !error;
  const { animatedHeaderStyle, animatedHeaderTitleContainerStyle } = useAnimatedDetailHeaderStyle(scroll);
  return (
    <Box cx={[styles.root, isFloating && styles.floating, { paddingTop: top || spacing(1) }]} testId={testId}>
      <Animated.View style={[styles.background, animatedHeaderStyle]} />
      <IconButton
        leadsBack
        aria-label={formatMessage(messages.back)}
        hitSlop={4}
        onClick={goBack}
        cx={styles.button}
        testId={`${testId}.backButton`}
      >
        <ChevronLeftOutlined />
      </IconButton>
      {/* Title and date are hidden from screen readers here: the page says both again. */}
      <Animated.View aria-hidden style={[TITLE, animatedHeaderTitleContainerStyle]}>
        <Text variant="primaryBody1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {title}
        </Text>
        <Text variant="secondaryBody1" color="secondary" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {[formattedDate?.date, formattedDate?.time].filter(Boolean).join(' · ')}
        </Text>
      </Animated.View>
    </Box>
  );
}

/** Title of the event, with its date below. */
const TITLE = { flex: 1, pointerEvents: 'none' } as const;
