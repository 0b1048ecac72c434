import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import type { User } from '@/domain/session/AuthUserProvider';

/** The user's profile as others see it, for `ItemSellerRow`. */
export const getOwnProfileRow = (user: User | undefined) => ({
  name: user?.profile?.name ?? '',
  avatarSrc: user?.profile?.avatars?.squareImage,
  joined: LDDateFormatter.formatToMonthAndYear(readDay(user?.profile?.dateJoined)),
});
