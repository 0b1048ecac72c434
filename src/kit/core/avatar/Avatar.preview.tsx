import { Box } from '../Box';
import { Avatar, type AvatarVariant } from './Avatar';

const variants: AvatarVariant[] = ['user', 'userSmall', 'userSmallOutlined', 'shop', 'employer'];
const sizes = [24, 48, 64, 96];

export const preview = {
  title: 'Avatar',
  Component: () =>
    variants.map((variant) => (
      <Box key={variant} cx={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        {sizes.map((size) => (
          <Avatar key={size} size={size} variant={variant} />
        ))}
      </Box>
    )),
};
