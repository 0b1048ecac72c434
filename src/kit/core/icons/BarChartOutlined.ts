import { createSvgIcon } from './createSvgIcon';

export const BarChartOutlined = createSvgIcon(
  'M22,21H2V3H4V19H6V10H10V19H12V6H16V19H18V14H22V21Z',
  'BarChartOutlined',
);
