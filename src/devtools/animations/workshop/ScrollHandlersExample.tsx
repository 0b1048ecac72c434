import { useState } from 'react';
import Animated, {
  interpolateColor,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Box } from '@/kit/core/Box';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

const BOX_WIDTH = 100;

const names = ['Red', 'Green', 'Blue'] as const;
const boxes = Array.from({ length: 15 }, (_, index) => index);
const nameOf = (index: number) => (index in boxes ? names[index % names.length] : undefined);

/** Tells which colour lies under the line while the strip is scrolled. */
export function ScrollHandlersExample() {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const colors = [common.paintbrushRed, common.rorazodOrura, common.glacialBlue];
  const grounds = [common.limestone, common.limestonePressed];
  const [color, setColor] = useState<string>();
  const drag = useSharedValue(0);
  const centre = useSharedValue(0);
  const tell = (index: number) => setColor(nameOf(index));

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => drag.set(withTiming(1, { duration: 300 })),
    onEndDrag: () => drag.set(withTiming(0, { duration: 300 })),
    onScroll: ({ contentOffset, layoutMeasurement }) =>
      centre.set(contentOffset.x + layoutMeasurement.width / 2),
  });
  useAnimatedReaction(
    () => Math.floor(centre.get() / BOX_WIDTH),
    (index, previous) => {
      if (previous !== null && index !== previous) scheduleOnRN(tell, index);
    },
  );
  const ground = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(drag.get(), [0, 1], grounds) }));

  return (
    <Animated.View style={ground}>
      <Text variant="tertiaryBody1" align="center">
        {color ? `Current Color: ${color}` : 'Scroll to select a color'}
      </Text>
      <Box>
        <ChevronDownOutlined cx={styles.chevron} />
        <Animated.ScrollView horizontal onScroll={onScroll} scrollEventThrottle={16}>
          {boxes.map((index) => (
            <Box
              key={index}
              cx={{ width: BOX_WIDTH, height: 100, backgroundColor: colors[index % colors.length] }}
            />
          ))}
        </Animated.ScrollView>
        <Box cx={styles.line} />
      </Box>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  chevron: { alignSelf: 'center' },
  line: {
    position: 'absolute',
    top: 14,
    bottom: 0,
    left: '50%',
    width: 1,
    backgroundColor: palette.common.obsidian,
    pointerEvents: 'none',
  },
}));
