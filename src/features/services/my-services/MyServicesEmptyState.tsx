import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { SellingEmptyState } from '@/kit/core/icons/SellingEmptyState';
import { useServicePostingNavigation } from '../posting/entry/useServicePostingNavigation';
import { myServicesMessages as messages } from './myServices.messages';

const PICTURE = { width: 120, height: 120 };

/** Invites people to offer a first service. */
export function MyServicesEmptyState({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { navigateToPostServiceOverview } = useServicePostingNavigation();
  return (
    <EmptyState
      icon={<SellingEmptyState cx={PICTURE} />}
      title={formatMessage(messages.emptyStateTitle)}
      description={formatMessage(messages.emptyStateDescription)}
      actions={
        <Button
          variant="primary"
          fullWidth
          startIcon={PlusOutlined}
          onClick={() => navigateToPostServiceOverview()}
        >
          {formatMessage(messages.emptyStatePostButton)}
        </Button>
      }
      testId={testId}
    />
  );
}
