import { Path } from '@/kit/core/svg/elements';
import { Svg } from '@/kit/core/svg/Svg';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { POINTER_HEIGHT, POINTER_WIDTH } from './placeTooltip';

interface PointerProps {
  type: 'primary' | 'highlight';
  /** From the bubble's left edge. */
  x: number;
  isDown: boolean;
}

/** Has the bubble's fill and border, and covers the border where the two meet. */
export function Pointer({ type, x, isDown }: PointerProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const fill = type === 'primary' ? common.crystal : common.larchYellow;
  const [left, tip, right] = [
    `0 ${POINTER_HEIGHT}`,
    `${POINTER_WIDTH / 2} 0`,
    `${POINTER_WIDTH} ${POINTER_HEIGHT}`,
  ];
  return (
    <Svg
      width={POINTER_WIDTH}
      height={POINTER_HEIGHT}
      cx={[styles.root, { left: x }, isDown ? styles.down : styles.up]}
    >
      <Path d={`M${left}L${tip}L${right}z`} fill={fill} />
      <Path d={`M${left}L${tip}L${right}`} fill="none" stroke={common.limestone} />
    </Svg>
  );
}

const useStyles = makeStyles(() => ({
  root: { position: 'absolute' },
  up: { top: -POINTER_HEIGHT },
  down: { bottom: -POINTER_HEIGHT, transform: [{ rotate: '180deg' }] },
}));
