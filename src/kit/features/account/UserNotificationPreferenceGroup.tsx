import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';

interface UserNotificationPreferenceGroupProps {
  title?: string;
  cx?: Cx;
  testId?: string;
  children?: ReactNode;
}

/** Rows about one kind of notification. */
export const UserNotificationPreferenceGroup = ({
  title,
  cx,
  testId,
  children,
}: UserNotificationPreferenceGroupProps) => (
  <Box cx={cx} testId={testId}>
    {title ? (
      <Text component="h2" variant="h5">
        {title}
      </Text>
    ) : null}
    {children}
  </Box>
);
