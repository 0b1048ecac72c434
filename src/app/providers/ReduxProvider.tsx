import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { reduxPersistor, store } from '@/state/store';

/** The store's records are restored before anything is drawn. */
export const ReduxProvider = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <PersistGate persistor={reduxPersistor}>{children}</PersistGate>
  </Provider>
);
