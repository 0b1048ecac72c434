import { createSvgIcon } from './createSvgIcon';

export const CalendarOutlined = createSvgIcon(
  'M12 12H17V17H12V12M19 3H18V1H16V3H8V1H6V3H5C3.9 3 3 3.9 3 5V19C3 20.1 3.9 21 5 21H19C20.1 21 21 20.1 21 19V5C21 3.9 20.1 3 19 3M19 5V7H5V5H19M5 19V9H19V19H5Z',
  'CalendarOutlined',
);
