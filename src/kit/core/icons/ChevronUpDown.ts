import { createSvgIcon } from './createSvgIcon';

export const ChevronUpDown = createSvgIcon(
  'M12,18.17L8.83,15L7.42,16.41L12,21L16.59,16.41L15.17,15M12,5.83L15.17,9L16.58,7.59L12,3L7.41,7.59L8.83,9L12,5.83Z',
  'ChevronUpDown',
);
