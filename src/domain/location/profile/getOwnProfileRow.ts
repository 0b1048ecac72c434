import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import type { User } from '@/domain/session/AuthUserProvider';

/** How others see the user, for `ItemSellerRow`. */
export const getOwnProfileRow = (user: User | undefined) => ({
  name: user?.profile?.name ?? '',
  avatarSrc: user?.profile?.avatars?.squareImage,
  joined: LDDateFormatter.formatToMonthAndYear(readDay(user?.profile?.dateJoined)),
});
