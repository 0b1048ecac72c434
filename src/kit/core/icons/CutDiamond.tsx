import { Path } from '../svg/elements';
import { useTheme } from '../theme/useTheme';

export const CutDiamond = () => (
  <Path
    d="M6.9 3.7H17.1L21 9.3L12 19.3L3 9.3ZM3 9.3H21M8.2 3.9L12 9.3L15.8 3.9M12 9.3V19.3"
    fill="none"
    stroke={useTheme().palette.common.premiumIcons}
    strokeWidth={1.5}
    strokeLinejoin="round"
  />
);
