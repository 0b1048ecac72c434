import { G, Path } from '../svg/elements';
import { CardOutline } from './CardOutline';
import { createSvgIcon } from './createSvgIcon';

export const DinersClub = createSvgIcon(
  <G>
    <CardOutline />
    <Path
      d="M7 11.74a5.27 4.36 0 1 1 10.54 0a5.27 4.36 0 1 1-10.54 0ZM7.7 11.74a3.7 3.7 0 1 0 7.4 0a3.7 3.7 0 1 0-7.4 0ZM10.75 8.91a2.9 2.9 0 0 0 0 5.66ZM12.05 8.91a2.9 2.9 0 0 1 0 5.66Z"
      fill="#02528A"
    />
  </G>,
  'DinersClub',
);
