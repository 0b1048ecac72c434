import { useIntl } from 'react-intl';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type DetailHeaderScroll,
  useAnimatedDetailHeaderStyle,
} from '@/domain/listing/useAnimatedItemDetailHeader';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { detailMessages as messages } from './detail.messages';
import { useLocalEventDetailData } from './LocalEventDetailContext';
import { useHasEventImage } from './LocalEventDetailsImage';

/** Lies on the picture, if there is one: at first only the way back, then also which event the page is about. */
export function LocalEventsDetailScreenHeader({
  testId = 'LocalEventsDetailScreenHeader',
  ...scroll
}: DetailHeaderScroll & { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const { goBack } = useStackNavigation();
  const { localEventDetails, error } = useLocalEventDetailData();
  const { title, formattedDate } = localEventDetails ?? {};
  const isFloating = useHasEventImage() && !error;
  const { animatedHeaderStyle, animatedHeaderTitleContainerStyle } = useAnimatedDetailHeaderStyle(scroll);
  return (
    <Box cx={[styles.root, isFloating && styles.floating, { paddingTop: top || spacing(1) }]} testId={testId}>
      <Animated.View style={[styles.backdrop, animatedHeaderStyle]} />
      <IconButton
        aria-label={formatMessage(messages.back)}
        hitSlop={4}
        onClick={goBack}
        cx={styles.button}
        testId={`${testId}.backButton`}
      >
        <ChevronLeftOutlined />
      </IconButton>
      {/* The page says both again, with their meaning. */}
      <Animated.View aria-hidden style={[styles.title, animatedHeaderTitleContainerStyle]}>
        <Text variant="primaryBody1" noWrap>
          {title}
        </Text>
        <Text variant="secondaryBody1" color="secondary" noWrap>
          {[formattedDate?.date, formattedDate?.time].filter(Boolean).join(' · ')}
        </Text>
      </Animated.View>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shadows }) => ({
  root: {
    // Comes first for keyboards and screen readers, and yet lies on the picture.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingBottom: spacing(1),
    paddingHorizontal: spacing(2),
    pointerEvents: 'box-none',
  },
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
  backdrop: {
    position: 'absolute',
    inset: 0,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
    pointerEvents: 'none',
  },
  button: { width: 40, height: 40, backgroundColor: palette.background.default, boxShadow: shadows[0] },
  title: { flex: 1, pointerEvents: 'none' },
}));
