import { Scene } from './art';
import { createSvgIcon } from './createSvgIcon';

export const PremiumScreenExample = createSvgIcon(
  <Scene
    glyph="M14.54 23H7C5.9 23 5 22.11 5 21V3C5 1.89 5.89 1 7 1H17C18.1 1 19 1.89 19 3V13C18.3 13 17.63 13.13 17 13.35V5H7V19H13C13 20.54 13.58 21.94 14.54 23M17.75 22.16L15 19.16L16.16 18L17.75 19.59L21.34 16L22.5 17.41L17.75 22.16"
    color="premiumIcons"
  />,
  'PremiumScreenExample',
);
