import { CutDiamond } from './CutDiamond';
import { createSvgIcon } from './createSvgIcon';

export const PremiumDiamond = createSvgIcon(CutDiamond, 'PremiumDiamond');
