import type { LocalSVGSource } from '../icons/createLDIcon';
import { LDBadgeVerifiedLocalBusiness } from '../icons/LDBadgeVerifiedLocalBusiness';
import { LDBadgeVerifiedProSellerIcon } from '../icons/LDBadgeVerifiedProSellerIcon';
import { LDBHPHDealerBadge } from '../icons/LDBHPHDealerBadge';
import { LDDealerBadge } from '../icons/LDDealerBadge';
import { LDOverlay } from '../LDOverlay';
import { LDSVG } from '../LDSVG';

/** What kind of seller somebody is; the first that holds counts. */
export interface SellerKinds {
  isSubPrimeAutosDealer?: boolean;
  isAutosDealer?: boolean;
  isMerchant?: boolean;
  isLocalBusiness?: boolean;
}

const badges = [
  ['isSubPrimeAutosDealer', LDBHPHDealerBadge],
  ['isAutosDealer', LDDealerBadge],
  ['isMerchant', LDBadgeVerifiedProSellerIcon],
  ['isLocalBusiness', LDBadgeVerifiedLocalBusiness],
] as const;

export const iconForProps = (kinds: SellerKinds): LocalSVGSource | undefined =>
  badges.find(([kind]) => kinds[kind])?.[1];

const sizes = {
  Tiny: { width: 16, height: 16 },
  Normal: { width: 16, height: 30 },
  Medium: { width: 20, height: 38 },
  Default: { width: 24, height: 24 },
};

export type AvatarBadgeSize = keyof typeof sizes;

interface AccountProfileAvatarBadgesProps extends SellerKinds {
  avatarBadgeSize?: AvatarBadgeSize;
  baseTestID?: string;
}

/** The seller's badge at the lower right of their avatar. */
export function AccountProfileAvatarBadges({
  avatarBadgeSize = 'Default',
  baseTestID = 'ucl',
  ...kinds
}: AccountProfileAvatarBadgesProps) {
  const badge = iconForProps(kinds);
  if (!badge) return null;
  const size = sizes[avatarBadgeSize];
  return (
    // High badges hang below the picture, which they would cover; round ones lie on its rim.
    <LDOverlay insetRightStep={0} insetBottomStep={size.height > size.width ? -4 : 0}>
      <LDSVG localSVG={{ ...badge, size }} baseTestID={`${baseTestID}.avatar-badges`} />
    </LDOverlay>
  );
}
