import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { reduxPersistor, store } from '@/state/store';

/** Nothing is drawn before what the device has kept is back. */
export const ReduxProvider = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <PersistGate persistor={reduxPersistor}>{children}</PersistGate>
  </Provider>
);
