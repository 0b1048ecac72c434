import { createSvgIcon } from './createSvgIcon';

export const List = createSvgIcon(
  'M8 5H21A1 1 0 0 1 21 7H8A1 1 0 0 1 8 5M8 11H21A1 1 0 0 1 21 13H8A1 1 0 0 1 8 11M8 17H21A1 1 0 0 1 21 19H8A1 1 0 0 1 8 17M2.5 5A1.5 1.5 0 0 1 2.5 8A1.5 1.5 0 0 1 2.5 5M2.5 10.5A1.5 1.5 0 0 1 2.5 13.5A1.5 1.5 0 0 1 2.5 10.5M2.5 16A1.5 1.5 0 0 1 2.5 19A1.5 1.5 0 0 1 2.5 16Z',
  'List',
);
