import { createSvgIcon } from './createSvgIcon';
import { TilesWithSparkles } from './TilesWithSparkles';

export const NoAdsSparkleBlue = createSvgIcon(
  <TilesWithSparkles color="#368CF7" />,
  'NoAdsSparkleBlue',
  '0 0 48 49.13',
);
