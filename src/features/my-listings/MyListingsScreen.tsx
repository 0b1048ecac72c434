import { useIntl } from 'react-intl';
import { NotAvailableNotice } from '@/frame/NotAvailableNotice';
import { Screen } from '@/frame/Screen';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { myListingsMessages as messages } from './myListings.messages';

export function MyListingsScreen() {
  const { formatMessage } = useIntl();
  return (
    <Screen name={MyListingsRoute.MyListings}>
      <ScreenHeader gutter title={formatMessage(messages.title)} />
      <NotAvailableNotice />
    </Screen>
  );
}
