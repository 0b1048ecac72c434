import { getProfileType, ProfileType } from './getProfileType';
import { transformProfileAvatars } from './transformProfileAvatars';
import { ProfileBadgeVariant, transformProfileBadges } from './transformProfileBadges';

test.each([
  [{ notActive: true, isAutosDealer: true }, ProfileType.Deactivated],
  [{ isAutosDealer: true, emailAddress: 'a@lindora.test' }, ProfileType.Auto],
  [{ emailAddress: 'a@lindora.test' }, ProfileType.Merchant],
  [{ emailAddress: '' }, ProfileType.User],
])('%j is of type %s', (profile, type) => {
  expect(getProfileType(profile)).toBe(type);
});

test('knows badges by what they say, and leaves out others', () => {
  const labels = ['SUPER Shipper', 'Email and phone', 'Payments email', 'Early bird', null];
  expect(transformProfileBadges(labels.map((label) => ({ label, icon: 'x' })))).toEqual([
    { label: 'SUPER Shipper', icon: 'x', variant: ProfileBadgeVariant.SuperShipper },
    { label: 'Email and phone', icon: 'x', variant: ProfileBadgeVariant.Phone },
    { label: 'Payments email', icon: 'x', variant: ProfileBadgeVariant.Payments },
  ]);
});

test('gives people and stores pictures of one form', () => {
  const picture = { url: 'large.webp', width: 640, height: 640 };
  expect(transformProfileAvatars({ avatars: { small: 'small.webp', medium: '', large: picture } })).toEqual({
    small: { url: 'small.webp', width: null, height: null },
    medium: null,
    large: picture,
  });
  expect(transformProfileAvatars({})).toEqual({ small: null, medium: null, large: null });
});
