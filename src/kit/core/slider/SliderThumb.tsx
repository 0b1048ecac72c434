import { type KeyDownEvent, View } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { type Scale, stepOf, valueByKey } from './sliderValues';

export interface SliderThumbProps {
  name: string;
  value: number;
  /** What the value means, such as "10 miles". */
  text: string;
  scale: Scale;
  disabled: boolean;
  showLabel: boolean;
  onMove: (value: number) => void;
  testId?: string;
}

export function SliderThumb({
  name,
  value,
  text,
  scale,
  disabled,
  showLabel,
  onMove,
  testId,
}: SliderThumbProps) {
  const styles = useStyles();
  const { min, max } = scale;
  const position = `${max > min ? ((value - min) / (max - min)) * 100 : 0}%` as const;
  function pressKey(event: KeyDownEvent) {
    const next = valueByKey(event.nativeEvent.key, value, scale);
    if (next === undefined || disabled) return;
    event.preventDefault();
    onMove(next);
  }
  return (
    <Box cx={[styles.place, { left: position }]}>
      {showLabel && (
        <Box aria-hidden cx={styles.bubble}>
          <Text variant="tertiaryBody1" cx={styles.bubbleText} noWrap>
            {text}
          </Text>
        </Box>
      )}
      <View
        onKeyDown={pressKey}
        accessible
        focusable={!disabled}
        tabIndex={disabled ? -1 : 0}
        // "adjustable" is a slider in browsers too; `role="slider"` iPhones would read as plain text.
        accessibilityRole="adjustable"
        aria-label={name}
        aria-disabled={disabled}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={text}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => {
          const step = stepOf(scale);
          if (!disabled) onMove(value + (nativeEvent.actionName === 'increment' ? step : -step));
        }}
        testID={testId && `${testId}-Thumb`}
        style={[styles.thumb, disabled && styles.disabled]}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shadows, shape }) => ({
  place: { position: 'absolute', width: 0, height: 24, alignItems: 'center' },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: palette.primary.main,
    boxShadow: shadows[1],
  },
  disabled: { backgroundColor: palette.common.granite },
  bubble: {
    position: 'absolute',
    bottom: 32,
    padding: spacing(0.5, 1),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.primary.main,
  },
  bubbleText: { color: palette.primary.contrastText },
}));
