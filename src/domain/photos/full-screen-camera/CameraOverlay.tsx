import { Path } from '@/kit/core/svg/elements';
import { Svg } from '@/kit/core/svg/Svg';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { OverlayWindow } from './overlayWindow';

const ARM = 16;
const THICKNESS = 4;

const rectangle = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}h${width}v${height}h${-width}z`;

/** Corner mark: an angle whose outer corner lies at the point, and whose arms go in the given directions. */
const corner = (x: number, y: number, right: 1 | -1, down: 1 | -1) =>
  rectangle(x, y, ARM * right, THICKNESS * down) + rectangle(x, y, THICKNESS * right, ARM * down);

/** Camera overlay: darkens all but the square that the listing will show. */
export function CameraOverlay({ x, y, size, width, height }: OverlayWindow) {
  const { alwaysLight } = useTheme().palette.common;
  const [right, bottom] = [x + size, y + size];
  const corners = [
    corner(x, y, 1, 1),
    corner(right, y, -1, 1),
    corner(x, bottom, 1, -1),
    corner(right, bottom, -1, -1),
  ].join('');
  return (
    <Svg
      width={width + 1}
      height={height + 1}
      viewBox={`0 0 ${width + 1} ${height + 1}`}
      cx={{ position: 'absolute', pointerEvents: 'none' }}
    >
      <Path
        d={rectangle(0, 0, width + 1, height + 1) + rectangle(x, y, size, size)}
        fill="#000000"
        fillOpacity={0.8}
        fillRule="evenodd"
      />
      <Path d={corners} fill={alwaysLight} />
    </Svg>
  );
}
