import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';
import { SliderThumb } from './SliderThumb';
import { sliderMessages } from './slider.messages';
import {
  labelOf,
  type Marks,
  moveThumb,
  nearestThumb,
  tickCount,
  toValues,
  type Values,
} from './sliderValues';

export interface SliderProps extends Omit<BoxProps, 'aria-label'> {
  'aria-label': string;
  /** A pair makes a range with two thumbs. */
  value?: number | [number, number];
  /** Called when the finger is lifted, and at each step of the keyboard or the screen reader. */
  onChange?: (event: null, value: number | [number, number]) => void;
  min?: number;
  max?: number;
  step?: number;
  marks?: Marks;
  valueLabelFormat?: Parameters<typeof labelOf>[2];
  labelDisplay?: 'on' | 'off';
  disabled?: boolean;
}

export function Slider({
  'aria-label': label,
  value,
  onChange,
  min = 0,
  max = 100,
  step,
  marks,
  valueLabelFormat,
  labelDisplay = 'off',
  disabled = false,
  testId,
  cx,
  ...props
}: SliderProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<Values>();
  const drag = useRef({ thumb: 0, offset: 0, values: toValues(value) });
  const scale = { min, max, step };
  const values = dragged ?? toValues(value);
  const ticks = tickCount(marks, scale);

  const report = (next: Values) => onChange?.(null, next.length === 1 ? next[0] : next);

  const follow = (x: number) => {
    const at = min + (x / width) * (max - min);
    drag.current.values = moveThumb(drag.current.values, drag.current.thumb, at, scale);
    setDragged(drag.current.values);
  };
  const take = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    const at = min + (locationX / width) * (max - min);
    drag.current = { thumb: nearestThumb(values, at), offset: locationX - pageX, values };
    follow(locationX);
  };
  const letGo = () => {
    setDragged(undefined);
    report(drag.current.values);
  };

  const names =
    values.length === 1
      ? [label]
      : [sliderMessages.minimum, sliderMessages.maximum].map((end) => `${label}, ${formatMessage(end)}`);
  const [first, last] = values.length === 1 ? [min, values[0]] : values;
  const percent = (at: number) => (max > min ? ((at - min) / (max - min)) * 100 : 0);

  return (
    <Box {...props} testId={testId} cx={[styles.root, cx]}>
      <Box
        cx={styles.touchArea}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => !disabled && width > 0}
        onResponderTerminationRequest={() => false}
        onResponderGrant={take}
        onResponderMove={({ nativeEvent }) => follow(nativeEvent.pageX + drag.current.offset)}
        onResponderRelease={letGo}
        onResponderTerminate={() => setDragged(undefined)}
      >
        <Box cx={styles.passive}>
          <Box cx={styles.rail} />
          <Box
            cx={[
              styles.selected,
              disabled && styles.off,
              { left: `${percent(first)}%`, width: `${percent(last) - percent(first)}%` },
            ]}
          />
          {Array.from(
            { length: ticks },
            (_, tick) => `${(tick / Math.max(1, ticks - 1)) * 100}%` as const,
          ).map((left) => (
            <Box key={left} cx={[styles.tick, { left }]} />
          ))}
          {values.map((at, thumb) => (
            <SliderThumb
              key={names[thumb]}
              name={names[thumb] ?? label}
              value={at}
              text={labelOf(at, marks, valueLabelFormat)}
              scale={scale}
              disabled={disabled}
              showLabel={labelDisplay === 'on'}
              onMove={(next) => report(moveThumb(values, thumb, next, scale))}
              testId={testId}
            />
          ))}
        </Box>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  root: { alignSelf: 'stretch', paddingHorizontal: spacing(1.5) },
  touchArea: { height: touchTarget, justifyContent: 'center' },
  /** Touches go through to the whole track: their place is measured from its edge. */
  passive: { height: 24, justifyContent: 'center', pointerEvents: 'none' },
  rail: { height: 4, borderRadius: 2, backgroundColor: palette.common.limestonePressed },
  selected: { position: 'absolute', height: 4, borderRadius: 2, backgroundColor: palette.primary.main },
  off: { backgroundColor: palette.common.granite },
  tick: {
    position: 'absolute',
    width: 2,
    height: 10,
    marginLeft: -1,
    backgroundColor: palette.common.granite,
  },
}));
