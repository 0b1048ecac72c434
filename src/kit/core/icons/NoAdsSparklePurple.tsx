import { useTheme } from '../theme/useTheme';
import { createSvgIcon } from './createSvgIcon';
import { TilesWithSparkles } from './TilesWithSparkles';

export const NoAdsSparklePurple = createSvgIcon(
  () => <TilesWithSparkles color={useTheme().palette.common.premiumIcons} />,
  'NoAdsSparklePurple',
  '0 0 48 49.13',
);
