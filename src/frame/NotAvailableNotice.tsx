import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { EmptyState } from '@/kit/core/EmptyState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { frameMessages } from './frame.messages';

/** Stands where a part of the app will be that this build doesn't have. */
export function NotAvailableNotice({ actions }: { actions?: ReactNode }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <EmptyState
      title={formatMessage(frameMessages.notAvailableTitle)}
      description={formatMessage(frameMessages.notAvailableText)}
      actions={actions}
      cx={styles.root}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flex: 1, justifyContent: 'center', paddingBottom: spacing(10) },
}));
