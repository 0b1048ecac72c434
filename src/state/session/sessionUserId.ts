import { selectAuthTokens, selectUserId } from '../slices/auth';
import type { RootState } from '../store';
import { readJwtUserId } from './readJwtUserId';

/** Whose session it is, known from the token before their record has loaded. */
export const selectSessionUserId = (state: RootState): string | undefined =>
  selectUserId(state) ?? readJwtUserId(selectAuthTokens(state).jwtToken ?? '');
