import { Wordmark } from './art';
import { createSvgIcon } from './createSvgIcon';

export const CaramelLogo = createSvgIcon(
  <Wordmark name="Caramel" fontSize={16} />,
  'CaramelLogo',
  '0 0 62 22',
);
