import { NOT_AVAILABLE_ROUTE, NotAvailableScreen } from '@/frame/NotAvailableScreen';
import { addressesOf, type ScreenTable } from '@/frame/screenTable';
import { createAddressBook } from '@/navigation/links/AddressBook';
import { CoreRoute } from '@/navigation/routes/core';

/** The screens and flows that cover the tabs. A feature adds its own here, one entry each. */
export const rootScreens: ScreenTable = {
  [CoreRoute.RootBottomTab]: { load: async () => NotAvailableScreen, address: { path: '' } },
  [NOT_AVAILABLE_ROUTE]: { load: async () => NotAvailableScreen },
};

export const addresses = createAddressBook(CoreRoute.RootBottomTab, addressesOf(rootScreens));
