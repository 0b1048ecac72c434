import { useIntl } from 'react-intl';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { commonPromoMessages } from './promotions.messages';

interface PlansErrorStateProps {
  error: unknown;
  refetch: () => Promise<unknown>;
  /** Test id of the screen. */
  testId: string;
}

/** Error in place of an offer that failed to load. */
export function PlansErrorState({ error, refetch, testId }: PlansErrorStateProps) {
  const { formatMessage } = useIntl();
  const retry = {
    label: formatMessage(commonPromoMessages.retry),
    isRetry: true,
    onPress: () => refetch().catch(() => undefined),
    testId: `${testId}.errorState.retry`,
  };
  return (
    <ErrorState
      error={error}
      actions={[retry]}
      testId={`${testId}.errorState`}
      cx={{ flexGrow: 1, justifyContent: 'center' }}
    />
  );
}
