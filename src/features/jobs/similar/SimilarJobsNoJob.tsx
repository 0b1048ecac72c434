import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { similarJobsMessages as messages } from './similarJobs.messages';

/** Stands in place of similar jobs when there are none. */
export function SimilarJobsNoJob({ onClickClose, testId }: { onClickClose: () => void; testId?: string }) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      title={formatMessage(messages.noJobs)}
      actions={
        <Button variant="primary" onClick={onClickClose}>
          {formatMessage(messages.closeButton)}
        </Button>
      }
      testId={testId}
    />
  );
}
