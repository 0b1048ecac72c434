import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';
import { NotAvailableNotice } from './NotAvailableNotice';
import { Screen } from './Screen';

export const NOT_AVAILABLE_ROUTE = 'NotAvailable';

/** Screen shown when people navigate to one that this build doesn't have. */
export const NotAvailableScreen = () => (
  <Screen name={NOT_AVAILABLE_ROUTE}>
    <ScreenHeader gutter leftAction={<BackButton onClick={() => LDNavigation.goBack()} />} />
    <NotAvailableNotice />
  </Screen>
);
