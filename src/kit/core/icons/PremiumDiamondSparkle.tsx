import { G, Rect } from '../svg/elements';
import { useTheme } from '../theme/useTheme';
import { CutDiamond } from './CutDiamond';
import { createSvgIcon } from './createSvgIcon';

const SparklingDiamond = () => (
  <G fill={useTheme().palette.common.premiumIcons}>
    <G transform="translate(0 12) scale(1.67)">
      <CutDiamond />
    </G>
    <Rect x={18.75} y={0} width={2.5} height={10.29} rx={1.25} />
    <Rect x={6.5} y={4} width={2.5} height={8.45} rx={1.25} transform="rotate(-45 7.75 8.2)" />
    <Rect x={31} y={4} width={2.5} height={8.45} rx={1.25} transform="rotate(45 32.25 8.2)" />
  </G>
);

export const PremiumDiamondSparkle = createSvgIcon(SparklingDiamond, 'PremiumDiamondSparkle', '0 0 40 48');
