import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDSavedListIcon = createLDIcon(
  createSvgIcon(
    'M14 10H3V12H14V10M14 6H3V8H14V6M3 16H10V14H3V16M21.5 11.5L23 13L16 20L11.5 15.5L13 14L16 17L21.5 11.5Z',
    'LDSavedListIcon',
  ),
);
