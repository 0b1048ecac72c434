import Animated, {
  Easing,
  type EasingFunction,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { ButtonBase } from './ButtonBase';
import type { SvgIconComponent } from './icons/createSvgIcon';
import { BAR_TEXT_GROWTH } from './screen/barTextGrowth';
import { Text } from './Text';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';

interface CallToAction {
  label: string;
  icon?: SvgIconComponent;
  onClick: () => void;
  /** Ground of the button: the first is plain, the second green. */
  color?: 'plain' | 'green';
}

interface BottomActionButtonProps {
  /** False moves the button out of sight. A shared value, so that scrolling draws nothing anew. */
  showButton: SharedValue<boolean>;
  primaryCTA: CallToAction;
  /** Second button, to the right of the first. */
  secondaryCTA?: CallToAction;
  /** Vertical place of the shown button; negative above the lower edge, as for a tab bar. */
  offset?: number;
  /** Milliseconds for each slide in or out. */
  duration?: number;
  easing?: EasingFunction;
  cx?: Cx;
  testId?: string;
}

/** Distance of the hidden button below the lower edge. */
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
        color="plain"
        {...primaryCTA}
        cx={[styles.primary, !secondaryCTA && styles.single]}
        testId={testId && `${testId}.PrimaryButton`}
      />
      {secondaryCTA && (
        <Action
          color="green"
          {...secondaryCTA}
          cx={styles.secondary}
          testId={testId && `${testId}.SecondaryButton`}
        />
      )}
    </Animated.View>
  );
}

type ActionProps = Required<Pick<CallToAction, 'color'>> & CallToAction & { cx: Cx; testId?: string };

function Action({ label, icon: Icon, onClick, color, cx, testId }: ActionProps) {
  const styles = useStyles();
  const ink = color === 'green' ? styles.onGreen : styles.onPlain;
  return (
    <ButtonBase onClick={onClick} cx={[styles.action, styles[color], cx]} testId={testId}>
      {Icon && <Icon cx={ink} />}
      <Text variant="primaryBody1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={ink}>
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
  plain: { backgroundColor: palette.common.obsidian },
  onPlain: { color: palette.common.white },
  green: { backgroundColor: palette.primary.main },
  onGreen: { color: palette.primary.contrastText },
  primary: { borderTopLeftRadius: spacing(3) },
  single: { borderTopRightRadius: spacing(3) },
  secondary: { borderTopRightRadius: spacing(3) },
}));
