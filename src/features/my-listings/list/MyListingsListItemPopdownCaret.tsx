import { Path } from '@/kit/core/svg/elements';
import { Svg } from '@/kit/core/svg/Svg';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

const WIDTH = 17;
const HEIGHT = 10;

/** Points from a notice to the listing above it. */
export function MyListingsListItemPopdownCaret() {
  const { palette } = useTheme();
  const styles = useStyles();
  const ground = palette.common.quartz;
  return (
    <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={WIDTH} height={HEIGHT} cx={styles.root}>
      <Path d="M0 9 8 0 16 9Z" fill={ground} stroke={palette.divider} strokeLinecap="square" />
      {/* Opens the notice's upper border. */}
      <Path d="M0 9H17" stroke={ground} strokeWidth={2} />
    </Svg>
  );
}

const useStyles = makeStyles(() => ({
  root: { position: 'absolute', top: 1 - HEIGHT, left: 40, pointerEvents: 'none' },
}));
