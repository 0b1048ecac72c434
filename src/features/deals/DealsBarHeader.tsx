import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { BackButton } from '@/kit/core/screen/BackButton';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { Text } from '@/kit/core/Text';
import { TopTabBar, type TopTabBarProps } from '@/kit/core/tabs/TopTabBar';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { headerMessages as messages } from './deals.messages';

interface DealsBarHeaderProps extends TopTabBarProps {
  title: string;
  onBack?: () => void;
}

const ROW_HEIGHT = 40;
/** How far the large title has left when the small one begins to show, and the way until it has fully come. */
const FADE = 30;

/** A large title that leaves with the content, while a small one comes into the row above it. The tabs stay. */
export function DealsBarHeader({ title, onBack, ...tabs }: DealsBarHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { translateY, expandHeader } = useScrollAwayContext();
  const { index } = tabs.state;
  const fade = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, (-FADE - translateY.get()) / FADE)),
  }));

  // The header opens whenever the tab changes.
  useEffect(expandHeader, [index, expandHeader]);

  return (
    <Box cx={styles.root}>
      <Box cx={styles.row}>
        {onBack && (
          <BackButton
            aria-label={formatMessage(messages.back)}
            onClick={onBack}
            testId="DealsBarHeader.BackButton"
          />
        )}
        <Animated.View style={fade} aria-hidden>
          <Text variant="h4" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
            {title}
          </Text>
        </Animated.View>
      </Box>
      <Box cx={styles.block} pointerEvents="box-none">
        <ScrollAwayContainer>
          <ScrollAwayElement cx={styles.heading}>
            <Text component="h1" variant="h3">
              {formatMessage(messages.header)}
            </Text>
            <Text variant="secondaryBody2">{formatMessage(messages.subheader)}</Text>
          </ScrollAwayElement>
          <ScrollAwayElement sticky cx={styles.tabs}>
            <TopTabBar {...tabs} />
          </ScrollAwayElement>
        </ScrollAwayContainer>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { zIndex: 1 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
    zIndex: 1,
  },
  block: { position: 'absolute', top: ROW_HEIGHT, left: 0, right: 0 },
  heading: { padding: spacing(1, 2), backgroundColor: palette.background.default },
  tabs: { backgroundColor: palette.background.default },
}));
