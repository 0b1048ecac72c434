export enum ProfileBadgeVariant {
  Email = 'email',
  Image = 'image',
  Phone = 'phone',
  Certalo = 'certalo',
  Facebook = 'facebook',
  SuperShipper = 'superShipper',
  Payments = 'payments',
  ReplyRate = 'replyRate',
}

/** Badge variants by a term in the label. The first match counts: "Payments email" is about payments. */
const variants: readonly [term: string, variant: ProfileBadgeVariant][] = [
  ['payments', ProfileBadgeVariant.Payments],
  ['super shipper', ProfileBadgeVariant.SuperShipper],
  ['reply rate', ProfileBadgeVariant.ReplyRate],
  ['phone', ProfileBadgeVariant.Phone],
  ['facebook', ProfileBadgeVariant.Facebook],
  ['email', ProfileBadgeVariant.Email],
  ['certalo', ProfileBadgeVariant.Certalo],
  ['image', ProfileBadgeVariant.Image],
];

/** Badges of the kinds that the app knows. */
export const transformProfileBadges = <Badge extends { label: string | null }>(
  badges: readonly Badge[] | null | undefined,
) =>
  (badges ?? []).flatMap((badge) => {
    const label = badge.label?.toLowerCase() ?? '';
    const [, variant] = variants.find(([term]) => label.includes(term)) ?? [];
    return variant ? [{ ...badge, variant }] : [];
  });
