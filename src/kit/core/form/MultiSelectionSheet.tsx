import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import Animated, {
  FadeIn,
  FadeOut,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '../Box';
import { Button } from '../Button';
import { FilterSelection } from '../filter/FilterSelection';
import type { FilterSelectionOption } from '../filter/FilterSelectionInput';
import { useHaptic } from '../hooks/useHaptic';
import { ScreenFooter } from '../screen/ScreenFooter';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { ErrorText } from './ErrorText';
import { multiSelectionMessages as messages } from './multiSelection.messages';

type Options = readonly FilterSelectionOption[];

interface MultiSelectionSheetProps {
  name: string;
  options: Options;
  initialChoice: Options;
  searchable: boolean;
  least: number;
  tooFewText: string;
  most?: number;
  /** Says how many are allowed. */
  mostText?: string;
  onTick: (choice: Options) => void;
  onCommit: (choice: Options) => void;
}

const STEP = { duration: 50 };

/** Options to tick in a sheet, which keeps the ticks itself: while open it isn't told of the form's. */
export function MultiSelectionSheet({
  name,
  options,
  initialChoice,
  searchable,
  least,
  tooFewText,
  most = Number.POSITIVE_INFINITY,
  mostText,
  onTick,
  onCommit,
}: MultiSelectionSheetProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { hapticFeedback } = useHaptic();
  const [choice, setChoice] = useState(initialChoice);
  const [isRefused, setIsRefused] = useState(false);
  const { shake, look } = useShake();
  const hasTooFew = isRefused && choice.length < least;

  function tick(next: Options) {
    // Ticks can be taken back even while more options are chosen than allowed.
    if (next.length > most && next.length > choice.length) {
      hapticFeedback('error');
      shake();
      return;
    }
    setChoice(next);
    onTick(next);
  }

  function add() {
    setIsRefused(choice.length < least);
    if (choice.length < least) hapticFeedback('error');
    else onCommit(choice);
  }

  return (
    <Box cx={styles.root}>
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        <FilterSelection
          name={name}
          options={options}
          value={choice}
          multiple
          limit={options.length}
          search={searchable}
          onChange={tick}
          testId="FilterSelection"
        />
      </BottomSheetScrollView>
      <ScreenFooter gutter topBorder bottomInset cx={styles.footer}>
        {hasTooFew && (
          <Animated.View entering={FadeIn} exiting={FadeOut}>
            <ErrorText variant="tertiaryBody1" align="center">
              {tooFewText}
            </ErrorText>
          </Animated.View>
        )}
        <Button variant="primary" size="large" onClick={add}>
          {formatMessage(messages.add)}
        </Button>
        {mostText && <Animated.Text style={[styles.hint, look]}>{mostText}</Animated.Text>}
      </ScreenFooter>
    </Box>
  );
}

/** Shakes and reddens the hint that a tick went against. */
function useShake() {
  const { text } = useTheme().palette;
  const offset = useSharedValue(0);
  const redness = useSharedValue(0);
  return {
    shake() {
      offset.set(withSequence(...[10, -10, 10, 0].map((place) => withTiming(place, STEP))));
      redness.set(
        withSequence(withTiming(1, { duration: 100 }), withDelay(400, withTiming(0, { duration: 600 }))),
      );
    },
    look: useAnimatedStyle(() => ({
      color: interpolateColor(redness.get(), [0, 1], [text.primary, text.error]),
      transform: [{ translateX: offset.get() }],
    })),
  };
}

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  root: { flex: 1 },
  list: { flex: 1 },
  content: { padding: spacing(2) },
  footer: { gap: spacing(0.5), backgroundColor: palette.background.paper },
  hint: { ...typography.secondaryBody2, textAlign: 'center' },
}));
