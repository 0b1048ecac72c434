import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDQuickSaveListIcon = createLDIcon(
  createSvgIcon(
    'M3 16H10V14H3M18 14V10H16V14H12V16H16V20H18V16H22V14M14 6H3V8H14M14 10H3V12H14V10Z',
    'LDQuickSaveListIcon',
  ),
);
