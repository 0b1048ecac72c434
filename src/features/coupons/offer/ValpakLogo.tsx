import { Wordmark } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';

/** The partner from whom the coupons come. */
export const ValpakLogo = createSvgIcon(<Wordmark name="Valpak" fontSize={15} />, 'ValpakLogo', '0 0 53 24');
