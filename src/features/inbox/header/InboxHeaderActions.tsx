import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { RefreshButton } from '@/kit/core/list/RefreshButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInboxState } from '../state/InboxStateContext';

/** What the word "Inbox" needs, with the margins at its sides. */
const TITLE_WIDTH = 90;

interface InboxHeaderActionsProps {
  /** What shows only once the rows are there: it stands at the left, where it moves nothing. */
  lateAction?: ReactNode;
  children?: ReactNode;
}

/** The right end of an inbox header. The touch areas, not what is drawn in them, reach past the gutter. */
export function InboxHeaderActions({ lateAction, children }: InboxHeaderActionsProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { isRefreshing, refreshInbox } = useInboxState();
  return (
    <Box cx={[styles.root, { maxWidth: width - TITLE_WIDTH }]}>
      {lateAction}
      <RefreshButton isSmall refreshing={isRefreshing} onRefresh={refreshInbox} />
      {children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', marginRight: -spacing(1.5) },
}));
