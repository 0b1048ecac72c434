import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';

/** A paper plane on its way up. */
export const CommunityDMIcon = createSvgIcon(
  'M21.5,2.5L2.5,9.6L10.3,13.7L14.4,21.5ZM17.9,4.8L10.6,12.1L6.2,9.8ZM14.2,17.8L11.9,13.4L19.2,6.1Z',
  'CommunityDMIcon',
);
