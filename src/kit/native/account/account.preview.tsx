import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { LDEmailEnvelope } from '../icons/LDEmailEnvelope';
import { LDPhoneIcon } from '../icons/LDPhoneIcon';
import { AccountInviteFriendsBanner } from './AccountInviteFriendsBanner';
import { AccountProfileAvatar } from './AccountProfileAvatar';
import type { AvatarBadgeSize, SellerKinds } from './AccountProfileAvatarBadges';
import { AccountProfileImageSelector } from './AccountProfileImageSelector';
import { AccountSectionLabel } from './AccountSectionLabel';
import { AVATAR_SIZE_LARGE } from './avatarSizes';
import { VerificationIndicator } from './VerificationIndicator';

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

const indicators = [
  ['Phone', LDPhoneIcon],
  ['Email', LDEmailEnvelope],
] as const;

const sections = { avatars: 'Profiles', selectors: 'The person’s own', small: 'On the account page' };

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
      <AccountSectionLabel title={sections.small} />
      <AccountInviteFriendsBanner text="Invite friends" />
      <Box cx={{ flexDirection: 'row', padding: 16 }}>
        {indicators.map(([text, icon]) => (
          <VerificationIndicator key={text} text={text} icon={icon} onClick={() => undefined} />
        ))}
      </Box>
    </>
  ),
};
