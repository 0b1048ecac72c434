import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDActionDownload = createLDIcon(
  createSvgIcon('M5,20H19V18H5M19,9H15V3H9V9H5L12,16L19,9Z', 'LDActionDownload'),
);
