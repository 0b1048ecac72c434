import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';

/** A pin with a round head. */
export const ThumbtackLogo = createSvgIcon(
  'M12,2A6,6 0 0,1 18,8C18,10.4 16.6,12.4 14.6,13.4L12,22L9.4,13.4C7.4,12.4 6,10.4 6,8A6,6 0 0,1 12,2Z',
  'ThumbtackLogo',
);
