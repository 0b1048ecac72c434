import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

interface DeleteButtonProps {
  disabled: boolean;
  onClick: () => void;
  label: string;
  testId: string;
}

const PRESS = { duration: 100 };

/** A delete button that rises towards the finger. */
export function DeleteButton({ disabled, onClick, label, testId }: DeleteButtonProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const pressProgress = useSharedValue(0);
  const [atRest, pressed] = [common.crystal, common.rorazodOruraHighlight];
  const shadow = common.granite;

  const frame = useAnimatedStyle(() => {
    const progress = pressProgress.get();
    return {
      borderWidth: 1 + 2 * progress,
      backgroundColor: interpolateColor(progress, [0, 1], [atRest, pressed]),
      boxShadow: `${4 * progress}px ${progress && 2 + 4 * progress}px ${4 * progress}px ${shadow}`,
    };
  });
  const growth = useAnimatedStyle(() => ({ transform: [{ scale: 1 + pressProgress.get() / 10 }] }));

  return (
    <ButtonBase
      feedback={false}
      disabled={disabled}
      onClick={onClick}
      onClickIn={() => pressProgress.set(withTiming(0.5, PRESS))}
      onClickOut={() => pressProgress.set(withTiming(0, PRESS))}
      cx={styles.root}
      testId={testId}
    >
      <Animated.View style={[styles.frame, disabled && styles.off, frame]}>
        <Animated.View style={growth}>
          <Text color={disabled ? 'hint' : 'primary'}>{label}</Text>
        </Animated.View>
      </Animated.View>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { marginVertical: spacing(2) },
  frame: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderColor: palette.common.rorazodOrura,
  },
  off: { borderColor: palette.common.limestone },
}));
