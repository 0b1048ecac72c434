import { chooseBadge, UserBadgeType } from './chooseBadge';

const { Business, Motors, Premium, Certalo } = UserBadgeType;

it.each([
  [Motors, Premium, 'motors'],
  [Business, Premium, 'premiumBusiness'],
  [Business, undefined, 'proSeller'],
  [Certalo, Premium, 'premiumCertalo'],
  [Certalo, null, 'certalo'],
  [undefined, Premium, 'noTitlePremiumPurple'],
  ['SOMETHING_NEW', undefined, 'verified'],
])('gives %s with %s the badge "%s"', (primaryBadge, secondaryBadge, badge) => {
  expect(chooseBadge({ primaryBadge, secondaryBadge }, 'verified')).toBe(badge);
});
