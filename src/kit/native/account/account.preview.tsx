import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { AccountProfileAvatar } from './AccountProfileAvatar';
import { AccountProfileImageSelector } from './AccountProfileImageSelector';
import { AccountSectionLabel } from './AccountSectionLabel';
import { AVATAR_SIZE_LARGE } from './avatarSizes';

const people = [
  {},
  { isPremium: true },
  { isBusinessAccount: true },
  { isPremium: true, isBusinessAccount: true },
  { isPremium: true, isAutosDealer: true },
  { isSubPrimeAutosDealer: true },
];

const sections = { avatars: 'Profiles', selectors: 'The person’s own' };

export const preview = {
  title: 'Account avatars',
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
