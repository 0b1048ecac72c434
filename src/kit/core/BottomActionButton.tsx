import type { ReactElement } from 'react';
import Animated, {
  Easing,
  type EasingFunction,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { ButtonBase } from './ButtonBase';
import { Text } from './Text';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';

interface CallToAction {
  label: string;
  icon?: ReactElement;
  onClick: () => void;
  cx?: Cx;
}

interface BottomActionButtonProps {
  /** Read while things scroll, without drawing anything anew: false moves the button out of sight. */
  showButton: SharedValue<boolean>;
  primaryCTA: CallToAction;
  /** Stands to the right of the first. */
  secondaryCTA?: CallToAction;
  /** Where it stands while it is shown; negative above the lower edge, as for a tab bar. */
  offset?: number;
  /** Of each slide, in milliseconds. */
  duration?: number;
  easing?: EasingFunction;
  cx?: Cx;
  testId?: string;
}

/** Below the lower edge. */
const MAX_OFFSET = 50;
const SLIDE = Easing.inOut(Easing.exp);

/** The main thing to do on a screen, or two of them, at the right of its lower edge. It makes room for reading. */
export function BottomActionButton({
  showButton,
  primaryCTA,
  secondaryCTA,
  offset = 0,
  duration = 350,
  easing = SLIDE,
  cx,
  testId,
}: BottomActionButtonProps) {
  const styles = useStyles();
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(showButton.get() ? offset : MAX_OFFSET, { duration, easing }) }],
  }));
  return (
    <Animated.View style={[styles.root, cx, slide]} testID={testId}>
      <Action
        {...primaryCTA}
        cx={[styles.primary, !secondaryCTA && styles.single, primaryCTA.cx]}
        testId={testId && `${testId}.PrimaryButton`}
      />
      {secondaryCTA && (
        <Action
          {...secondaryCTA}
          cx={[styles.secondary, secondaryCTA.cx]}
          testId={testId && `${testId}.SecondaryButton`}
        />
      )}
    </Animated.View>
  );
}

function Action({ label, icon, onClick, cx, testId }: CallToAction & { testId?: string }) {
  const styles = useStyles();
  return (
    <ButtonBase onClick={onClick} cx={[styles.action, cx]} testId={testId}>
      {icon}
      <Text variant="primaryBody1" cx={styles.label}>
        {label}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    bottom: 0,
    right: spacing(2),
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    paddingVertical: spacing(1),
    paddingHorizontal: spacing(3),
  },
  label: { color: palette.common.white },
  primary: { backgroundColor: palette.common.obsidian, borderTopLeftRadius: spacing(3) },
  single: { borderTopRightRadius: spacing(3) },
  secondary: { backgroundColor: palette.primary.main, borderTopRightRadius: spacing(3) },
}));
