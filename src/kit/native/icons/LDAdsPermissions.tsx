import { Scene } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDAdsPermissions = createLDIcon(
  createSvgIcon(
    <Scene glyph="M12,1L3,5V11C3,16.55 6.84,21.74 12,23C17.16,21.74 21,16.55 21,11V5L12,1M12,5A3,3 0 0,1 15,8A3,3 0 0,1 12,11A3,3 0 0,1 9,8A3,3 0 0,1 12,5M17.13,17C15.92,18.85 14.11,20.24 12,20.92C9.89,20.24 8.08,18.85 6.87,17C6.53,16.5 6.24,16 6,15.47C6,13.82 8.71,12.47 12,12.47C15.29,12.47 18,13.79 18,15.47C17.76,16 17.47,16.5 17.13,17Z" />,
    'LDAdsPermissions',
  ),
  160,
);
