import { useIntl } from 'react-intl';
import { TitledHeader } from '@/frame/TitledHeader';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ExpiredJobEmptyState } from '@/kit/core/icons/ExpiredJobEmptyState';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { detailMessages as messages } from './detail.messages';

/** Notice in place of a home that is gone. */
export function RentalNotFoundContent({ testId = 'RentalNotFoundContent' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { navigateToRentalsBrowse } = useRentalsNavigation();
  return (
    <>
      <TitledHeader goBack={navigateToRentalsBrowse} />
      <ScreenContent cx={{ justifyContent: 'center' }} testId={testId}>
        <EmptyState
          icon={<ExpiredJobEmptyState cx={{ width: 120, height: 120 }} />}
          title={formatMessage(messages.notFoundTitle)}
          headingComponent="h1"
          description={formatMessage(messages.notFoundDescription)}
          actions={
            <Button variant="primary" onClick={navigateToRentalsBrowse}>
              {formatMessage(messages.findOthers)}
            </Button>
          }
        />
      </ScreenContent>
    </>
  );
}
