import { Box } from '../Box';
import { Avatar } from './Avatar';
import { AvatarBadge } from './AvatarBadge';

const variants = [
  'verified',
  'certalo',
  'business',
  'proSeller',
  'premiumPurple',
  'noTitlePremiumPurple',
  'premiumBusiness',
  'premiumCertalo',
  'motors',
] as const;
const sizes = [32, 48, 64, 96] as const;

export const preview = {
  title: 'Avatar badges',
  Component: () =>
    variants.map((variant) => (
      <Box key={variant} cx={{ flexDirection: 'row', alignItems: 'center', gap: 24, paddingBottom: 8 }}>
        {sizes.map((size) => (
          <AvatarBadge key={size} size={size} variant={variant} cx={{ alignSelf: 'center' }}>
            <Avatar size={size} />
          </AvatarBadge>
        ))}
      </Box>
    )),
};
