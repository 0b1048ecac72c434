import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { persistStore } from 'redux-persist';
import { appState } from '@/platform/device/appState';
import { persistedReducer } from './rootReducer';
import { selectAuthTokens } from './slices/auth';

export const store = configureStore({
  reducer: persistedReducer,
  // The development checks walk the whole state at every action; what they look for, types and frozen slices rule out.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }),
});

/** Reports once that every record has been restored; nothing is drawn before. */
export const reduxPersistor = persistStore(store);

// Records are otherwise written when the app has a quiet moment. Were it ended before, the next run would start with
// a refresh token that is used up, or signed in as somebody who has logged out.
let storedTokens = selectAuthTokens(store.getState());
store.subscribe(() => {
  const tokens = selectAuthTokens(store.getState());
  if (tokens === storedTokens) return;
  storedTokens = tokens;
  void reduxPersistor.flush();
});

// Nor does a quiet moment come to an app that the system ends in the background, or to a page that is reloaded.
appState.onChange(() => void reduxPersistor.flush());

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
