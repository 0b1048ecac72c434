import { Box } from '@/kit/core/Box';
import { AccountBadge, type AccountBadgeVariant } from './AccountBadge';

const badges: [AccountBadgeVariant, string][] = [
  ['email', 'Email'],
  ['facebook', 'Facebook'],
  ['image', 'Profile photo'],
  ['payments', 'Payments'],
  ['phone', 'Phone'],
  ['replyRate', 'Replies very quickly'],
  ['superShipper', 'Super shipper'],
  ['certalo', 'Certalo'],
];
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;
const ignore = () => undefined;

export const preview = {
  title: 'Account badges',
  Component: () =>
    [true, false].map((completed) => (
      <Box key={String(completed)} cx={row}>
        {badges.map(([variant, label]) => (
          <AccountBadge
            key={variant}
            variant={variant}
            label={label}
            completed={completed}
            onClick={completed ? undefined : ignore}
          />
        ))}
      </Box>
    )),
};
