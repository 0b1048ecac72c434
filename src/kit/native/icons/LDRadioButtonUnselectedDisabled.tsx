import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { Path } from '@/kit/core/svg/elements';
import { createLDIcon } from './createLDIcon';

export const LDRadioButtonUnselectedDisabled = createLDIcon(
  createSvgIcon(
    <Path
      opacity={0.4}
      d="M12,20A8,8 0 0,1 4,12A8,8 0 0,1 12,4A8,8 0 0,1 20,12A8,8 0 0,1 12,20M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z"
    />,
    'LDRadioButtonUnselectedDisabled',
  ),
);
