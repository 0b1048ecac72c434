export enum UserBadgeType {
  Business = 'BUSINESS',
  Motors = 'MOTORS',
  Premium = 'PREMIUM',
  Certalo = 'CERTALO',
}

export type BadgeName =
  | 'motors'
  | 'business'
  | 'premiumPurple'
  | 'noTitlePremiumPurple'
  | 'premiumBusiness'
  | 'premiumCertalo'
  | 'certalo'
  | 'certaloAlt'
  | 'proSeller'
  | 'verified';

export interface UserBadges {
  primaryBadge?: string | null;
  secondaryBadge?: string | null;
}

/** The one badge that a member's pair of badges comes to. */
export function chooseBadge(badges?: UserBadges | null, fallback?: BadgeName): BadgeName | undefined {
  const isPremium = badges?.secondaryBadge === UserBadgeType.Premium;
  switch (badges?.primaryBadge) {
    case UserBadgeType.Motors:
      return 'motors';
    case UserBadgeType.Business:
      return isPremium ? 'premiumBusiness' : 'proSeller';
    case UserBadgeType.Certalo:
      return isPremium ? 'premiumCertalo' : 'certalo';
    default:
      return isPremium ? 'noTitlePremiumPurple' : fallback;
  }
}
