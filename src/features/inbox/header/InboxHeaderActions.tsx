import type { PropsWithChildren } from 'react';
import { Box } from '@/kit/core/Box';
import { RefreshButton } from '@/kit/core/list/RefreshButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInboxState } from '../state/InboxStateContext';

/** The right end of an inbox header. The touch areas, not what is drawn in them, reach past the gutter. */
export function InboxHeaderActions({ children }: PropsWithChildren) {
  const styles = useStyles();
  const { isRefreshing, refreshInbox } = useInboxState();
  return (
    <Box cx={styles.root}>
      <RefreshButton isSmall refreshing={isRefreshing} onRefresh={refreshInbox} />
      {children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', marginRight: -spacing(1.5) },
}));
