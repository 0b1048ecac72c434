import { useIntl } from 'react-intl';
import type { BoxProps } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ExpiredJobEmptyState } from '@/kit/core/icons/ExpiredJobEmptyState';
import { expiredJobMessages as messages } from './jobs.messages';

interface ExpiredJobStateProps extends Omit<BoxProps, 'children'> {
  onFindOtherJobs: () => void;
}

/** Stands in place of a job that no longer exists. */
export function ExpiredJobState({ onFindOtherJobs, ...props }: ExpiredJobStateProps) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      {...props}
      icon={<ExpiredJobEmptyState cx={{ width: 160, height: 160 }} />}
      title={formatMessage(messages.title)}
      description={formatMessage(messages.description)}
      actions={
        <Button variant="primary" onClick={onFindOtherJobs}>
          {formatMessage(messages.ctaLabel)}
        </Button>
      }
    />
  );
}
