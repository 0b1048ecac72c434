import { createSvgIcon } from './createSvgIcon';

export const Rentals = createSvgIcon(
  'M4.2 4.8H14.5V1.7H17.7V4.8H19.8L21.9 10.7H2.1ZM3.6 12.3H20.4V21.1H3.6ZM6 14.6V21.1H9.8V14.6ZM13 14.6V18.5H17.6V14.6ZM1.3 21.1H22.7a.6.6 0 0 1 0 1.2H1.3a.6.6 0 0 1 0-1.2Z',
  'Rentals',
);
