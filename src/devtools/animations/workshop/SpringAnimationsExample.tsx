import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type WithSpringConfig, withSpring } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { useTheme } from '@/kit/core/theme/useTheme';
import { TriggerExampleButton } from './TriggerExampleButton';
import { useWorkshopStyles } from './useWorkshopStyles';

interface BarProps {
  color: string;
  isDown: boolean;
  spring?: WithSpringConfig;
  corners?: ViewStyle;
}

function Bar({ color, isDown, spring, corners }: BarProps) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(isDown ? 50 : -50, spring) }],
  }));
  return <Animated.View style={[{ flex: 1, height: 50, backgroundColor: color }, corners, place]} />;
}

/** Bars that all go the same way, each with another spring. */
export function SpringAnimationsExample() {
  const styles = useWorkshopStyles();
  const {
    palette: { common },
    shape: { borderRadius },
  } = useTheme();
  const [isDown, setIsDown] = useState(true);
  return (
    <Box cx={styles.row}>
      <Bar
        isDown={isDown}
        color={common.larchYellow}
        corners={{ borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius }}
      />
      <Bar isDown={isDown} color={common.glacialBlue} spring={{ mass: 3, damping: 5 }} />
      <Bar isDown={isDown} color={common.paintbrushRed} spring={{ stiffness: 20 }} />
      <Bar isDown={isDown} color={common.premiumPinkText} spring={{ stiffness: 500 }} />
      <Bar
        isDown={isDown}
        color={common.lupine}
        spring={{ duration: 1200 }}
        corners={{ borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius }}
      />
      <TriggerExampleButton onClick={() => setIsDown(!isDown)} />
    </Box>
  );
}
