import { UserSellerType } from '@/graphql/generated/schema';
import type { BadgeName } from '@/kit/core/avatar/chooseBadge';

export type SellerKind =
  UserSellerType | 'premiumBusiness' | 'premiumCertalo' | 'certalo' | 'buyer' | 'deactivated';

/** Seller badges: several kinds of sellers share one. */
const sellerBadges = {
  [UserSellerType.AutoDealer]: 'motors',
  [UserSellerType.BhphDealer]: 'motors',
  [UserSellerType.ProSeller]: 'proSeller',
} as const;

type MarkedSeller = keyof typeof sellerBadges;
type AvatarVariant = BadgeName | MarkedSeller;

/** Seller badge on a user's photo; nothing for most people. */
export function getSellerVariant(
  variant: SellerKind,
  { certalo }: { certalo?: boolean | null } = {},
): AvatarVariant | undefined {
  if (variant === UserSellerType.Premium) return 'noTitlePremiumPurple';
  if (variant === UserSellerType.Consumer) return certalo ? 'certalo' : undefined;
  return variant === 'buyer' || variant === 'deactivated' ? undefined : variant;
}

const isMarkedSeller = (variant: AvatarVariant): variant is MarkedSeller => variant in sellerBadges;

export const getAvatarBadge = (variant: AvatarVariant | undefined): BadgeName | undefined =>
  variant && isMarkedSeller(variant) ? sellerBadges[variant] : variant;
