import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { AccountProfileAvatar } from './AccountProfileAvatar';
import type { AvatarBadgeSize, SellerKinds } from './AccountProfileAvatarBadges';
import { AccountProfileImageSelector } from './AccountProfileImageSelector';
import { AccountSectionLabel } from './AccountSectionLabel';
import { AVATAR_SIZE_LARGE } from './avatarSizes';

const people: (SellerKinds & {
  isPremium?: boolean;
  isBusinessAccount?: boolean;
  avatarBadgeSize?: AvatarBadgeSize;
})[] = [
  {},
  { isPremium: true },
  { isBusinessAccount: true },
  { isPremium: true, isBusinessAccount: true },
  { isAutosDealer: true, avatarBadgeSize: 'Medium' },
  { isSubPrimeAutosDealer: true, avatarBadgeSize: 'Medium' },
];

const sections = { avatars: 'Profiles', selectors: 'The person’s own' };

export const preview = {
  title: 'Account avatars',
  isFullWidth: true,
  Component: () => (
    <>
      <AccountSectionLabel title={sections.avatars} />
      <Box cx={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 16 }}>
        {people.map(({ isPremium, ...person }) => (
          <AccountProfileAvatar
            key={JSON.stringify(person) + isPremium}
            isUserPremium={isPremium}
            {...person}
          />
        ))}
      </Box>
      <AccountSectionLabel title={sections.selectors} />
      <Box cx={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 16 }}>
        {people.map((person) => (
          <AccountProfileImageSelector key={JSON.stringify(person)} onClick={() => undefined} {...person}>
            <Avatar size={AVATAR_SIZE_LARGE} />
          </AccountProfileImageSelector>
        ))}
      </Box>
    </>
  ),
};
