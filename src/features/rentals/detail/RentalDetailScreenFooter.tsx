import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { detailMessages as messages } from './detail.messages';

interface RentalDetailScreenFooterProps {
  onOpen: () => void;
  loading?: boolean;
  testId?: string;
}

/** Button that leads to whoever lets the home. */
export function RentalDetailScreenFooter({
  onOpen,
  loading,
  testId = 'RentalDetailScreenFooter',
}: RentalDetailScreenFooterProps) {
  const { formatMessage } = useIntl();
  return (
    <ScreenFooter gutter topBorder testId={testId}>
      <Button variant="primary" size="large" loading={loading} onClick={onOpen}>
        {formatMessage(messages.contactAgent)}
      </Button>
    </ScreenFooter>
  );
}
