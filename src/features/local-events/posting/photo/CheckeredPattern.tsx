import { Path } from '@/kit/core/svg/elements';
import { Svg } from '@/kit/core/svg/Svg';
import { useTheme } from '@/kit/core/theme/useTheme';

const COLUMNS = 32;
const ROWS = 18;

const squares = Array.from({ length: COLUMNS * ROWS }, (_, place) => [
  place % COLUMNS,
  Math.floor(place / COLUMNS),
]).flatMap(([x = 0, y = 0]) => ((x + y) % 2 === 0 ? `M${x} ${y}h1v1h-1z` : []));

/** Checkered area of 16 to 9 in place of a picture. */
export function CheckeredPattern() {
  const { common } = useTheme().palette;
  return (
    <Svg viewBox={`0 0 ${COLUMNS} ${ROWS}`} width="100%" height="100%" aria-hidden>
      <Path d={squares.join('')} fill={common.quartz} />
    </Svg>
  );
}
