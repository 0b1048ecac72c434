import { useIntl } from 'react-intl';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { dashboardMessages as messages } from './dashboard.messages';

interface SellerPerformanceDashboardErrorStateProps {
  error: unknown;
  refetch: () => Promise<unknown>;
  refetching: boolean;
  /** Centers the error, when there is nothing else on the screen. */
  centered: boolean;
  testId: string;
}

export function SellerPerformanceDashboardErrorState({
  error,
  refetch,
  refetching,
  centered,
  testId,
}: SellerPerformanceDashboardErrorStateProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ErrorState
      error={error}
      actions={[
        {
          label: formatMessage(messages.retry),
          isRetry: true,
          loading: refetching,
          onPress: () => refetch().catch(() => undefined),
        },
      ]}
      cx={centered && styles.centered}
      testId={`${testId}.error`}
    />
  );
}

const useStyles = makeStyles(() => ({ centered: { flex: 1, justifyContent: 'center' } }));
