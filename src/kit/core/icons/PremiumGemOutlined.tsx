import { Path } from '../svg/elements';
import { useTheme } from '../theme/useTheme';
import { createSvgIcon } from './createSvgIcon';

const GemOutline = () => (
  <Path
    d="M7.5 4.5H16.5L21 10L12 20.5L3 10ZM3 10H21M9 10L12 20.5M15 10L12 20.5"
    transform="rotate(-18 12 12)"
    fill="none"
    stroke={useTheme().palette.common.black}
    strokeWidth={1.2}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

export const PremiumGemOutlined = createSvgIcon(GemOutline, 'PremiumGemOutlined');
