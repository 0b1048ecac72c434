import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ReviewsSuccess } from '@/kit/core/icons/ReviewsSuccess';
import { rateUserMessages as messages } from './rateUser.messages';

/** The end of a rating, and all that is left of it later. */
export function AlreadyRated({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      icon={<ReviewsSuccess cx={{ width: 120, height: 120 }} />}
      headingComponent="h1"
      title={formatMessage(messages.thanks)}
      description={formatMessage(messages.thanksText)}
      actions={
        <Button variant="primary" size="large" onClick={onClose}>
          {formatMessage(messages.close)}
        </Button>
      }
      cx={{ flexGrow: 1, justifyContent: 'center' }}
    />
  );
}
