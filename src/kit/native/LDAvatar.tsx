import type { ReactNode } from 'react';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';

export interface LDAvatarProps {
  /** The diameter. */
  size: number;
  source?: { uri?: string | null };
  /** Whose picture it is; leave it out where the name stands beside it. */
  accessibilityLabel?: string;
  isLocalBusiness?: boolean;
  baseTestID?: string;
  /** Drawn over the picture, such as a badge. */
  children?: ReactNode;
}

export const LDAvatar = ({
  size,
  source,
  accessibilityLabel,
  isLocalBusiness = false,
  baseTestID = 'ucl',
  children,
}: LDAvatarProps) => (
  <Box cx={{ width: size, height: size }}>
    <Avatar
      size={size}
      src={source?.uri}
      alt={accessibilityLabel}
      variant={isLocalBusiness ? 'shop' : 'user'}
      testId={`${baseTestID}.avatar`}
    />
    {children}
  </Box>
);
