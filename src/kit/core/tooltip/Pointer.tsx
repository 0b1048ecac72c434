import { Path } from '../svg/elements';
import { Svg } from '../svg/Svg';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { POINTER_HEIGHT, POINTER_WIDTH } from './placeTooltip';

interface PointerProps {
  /** Colour of the bubble. */
  fill: string;
  /** Distance from the bubble's left edge. */
  x: number;
  isDown: boolean;
}

const left = `0 ${POINTER_HEIGHT}`;
const tip = `${POINTER_WIDTH / 2} 0`;
const right = `${POINTER_WIDTH} ${POINTER_HEIGHT}`;

/** Continues the bubble's fill and border, and covers the border where the two meet. */
export function Pointer({ fill, x, isDown }: PointerProps) {
  const styles = useStyles();
  const { divider } = useTheme().palette;
  return (
    <Svg
      width={POINTER_WIDTH}
      height={POINTER_HEIGHT}
      cx={[styles.root, { left: x }, isDown ? styles.down : styles.up]}
    >
      <Path d={`M${left}L${tip}L${right}z`} fill={fill} />
      <Path d={`M${left}L${tip}L${right}`} fill="none" stroke={divider} />
    </Svg>
  );
}

const useStyles = makeStyles(() => ({
  root: { position: 'absolute' },
  up: { top: -POINTER_HEIGHT },
  down: { bottom: -POINTER_HEIGHT, transform: [{ rotate: '180deg' }] },
}));
