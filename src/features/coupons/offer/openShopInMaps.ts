import { OpenURL } from '@/navigation/OpenURL';
import type { Coupon, CouponLocation } from '../Coupon';

export const openShopInMaps = ({ businessName }: Coupon, location: CouponLocation) =>
  OpenURL.openLocationInMaps(
    Number(location.latitude),
    Number(location.longitude),
    businessName ?? '',
    location.formattedAddress ?? undefined,
  );
