import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '@/kit/core/Box';
import { EmptyState } from '@/kit/core/EmptyState';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { blockedUsersMessages as messages } from './blockedUsers.messages';

export function BlockedUsersEmptyState({ cx, ...props }: Omit<BoxProps, 'children'>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box {...props} cx={[styles.root, cx]}>
      <EmptyState
        icon={<UnblockOutlined fontSize="large" />}
        title={formatMessage(messages.emptyTitle)}
        description={formatMessage(messages.emptyDescription)}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', alignItems: 'center', paddingVertical: spacing(8) },
}));
