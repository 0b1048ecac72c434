import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Size } from './zoomAt';

interface CropperProps {
  /** Size of the clear window in the middle. */
  window: Size;
  withGrid?: boolean;
}

const thirds = ['33.33%', '66.66%'] as const;
const corners = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

/** Darkens all but a window. Touches go through it. */
export function Cropper({ window, withGrid = true }: CropperProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.area}>
      <Box cx={styles.dark} />
      <Box cx={styles.middle}>
        <Box cx={styles.dark} />
        <Box cx={{ width: window.width, height: window.height }}>
          {withGrid &&
            thirds.map((place) => <Box key={`column ${place}`} cx={[styles.column, { left: place }]} />)}
          {withGrid && thirds.map((place) => <Box key={`row ${place}`} cx={[styles.row, { top: place }]} />)}
          {corners.map((corner) => (
            <Box key={corner} cx={[styles.corner, styles[corner]]} />
          ))}
        </Box>
        <Box cx={styles.dark} />
      </Box>
      <Box cx={styles.dark} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common } }) => ({
  area: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  middle: { flexDirection: 'row' },
  dark: { flex: 1, backgroundColor: `${common.alwaysDark}b3` },
  column: { position: 'absolute', width: 1, height: '100%', backgroundColor: common.alwaysLight },
  row: { position: 'absolute', width: '100%', height: 1, backgroundColor: common.alwaysLight },
  corner: { position: 'absolute', width: 32, height: 32, borderColor: common.alwaysLight },
  topLeft: { top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2 },
  topRight: { top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2 },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: 2, borderLeftWidth: 2 },
  bottomRight: { right: 0, bottom: 0, borderRightWidth: 2, borderBottomWidth: 2 },
}));
