import { createListing } from '@/domain/testing/createListing';
import { UserSellerType } from '@/graphql/generated/schema';
import { getSellerRow, type SellerProfile } from './sellerProfile';

const rowOf = (changes: Partial<SellerProfile>) => {
  const profile = createListing({ seller: changes }).owner?.profile;
  if (!profile) throw new Error('The item has no seller');
  return getSellerRow(profile);
};

test.each([
  [
    { sellerType: UserSellerType.Premium, isBusinessAccount: true, isCertaloVerified: true },
    'premiumBusiness',
  ],
  [{ sellerType: UserSellerType.Premium, isCertaloVerified: true }, 'premiumCertalo'],
  [{ sellerType: UserSellerType.Premium }, 'Premium'],
  [{ sellerType: UserSellerType.ProSeller, notActive: true }, 'ProSeller'],
  [{ isCertaloVerified: true, notActive: true }, 'certalo'],
  [{ notActive: true }, 'deactivated'],
  [{}, 'Consumer'],
])('%o is shown as %s', (profile, variant) => {
  expect(rowOf(profile).variant).toBe(variant);
});

test('the month of joining is that on the calendar', () => {
  expect(rowOf({ dateJoined: '2019-01-01' }).joined).toBe('Jan 2019');
  expect(rowOf({ dateJoined: '201901011530' }).joined).toBe('Jan 2019');
});

test('car dealers show what others say of them', () => {
  const dealer = { isAutosDealer: true, sellerType: UserSellerType.AutoDealer };
  expect(rowOf({ ...dealer, reviews: [{ average: 4.6 }] }).RatingsProps).toEqual({
    total: 4.6,
    rating: 4.6,
    variant: 'google',
  });
  expect(rowOf(dealer).RatingsProps?.total).toBe(0);
});
