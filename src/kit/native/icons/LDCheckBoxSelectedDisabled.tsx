import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { Path } from '@/kit/core/svg/elements';
import { createLDIcon } from './createLDIcon';

export const LDCheckBoxSelectedDisabled = createLDIcon(
  createSvgIcon(
    <Path
      opacity={0.4}
      d="M10,17L5,12L6.41,10.58L10,14.17L17.59,6.58L19,8M19,3H5C3.89,3 3,3.89 3,5V19A2,2 0 0,0 5,21H19A2,2 0 0,0 21,19V5C21,3.89 20.1,3 19,3Z"
    />,
    'LDCheckBoxSelectedDisabled',
  ),
);
