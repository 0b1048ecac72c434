import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord, type WhenStored } from '../persistence/persistRecord';
import { removeSecureItem, SecureStorage } from '../storage/secureStorage';
import {
  CURRENT_USER_ID_STORAGE_KEY,
  DJANGO_TOKEN_KEY,
  JWT_TOKEN_KEY,
  REFRESH_TOKEN_KEY,
} from '../storage/storageKeys';

export type AuthTokens = { jwtToken?: string; refreshToken?: string; djangoToken?: string };

/** The part of the signed-in user's record that this floor needs; the record comes from the server whole. */
export type AuthUser = { id: string };

type AuthState = { user?: AuthUser; tokens: AuthTokens };

const initialState: AuthState = { tokens: {} };

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    login: (state, { payload }: PayloadAction<AuthTokens>) => ({ ...state, tokens: payload }),
    refreshTokens: (state, { payload }: PayloadAction<AuthTokens>) => ({ ...state, tokens: payload }),
    logout: () => initialState,
    setUser: (state, { payload }: PayloadAction<AuthUser | undefined>) => ({ ...state, user: payload }),
  },
  selectors: {
    selectAuthTokens: (state) => state.tokens,
    /** Whether somebody is signed in. Their record may still be loading. */
    selectHasAuthTokens: (state) => Boolean(state.tokens.jwtToken),
    selectUser: (state) => state.user,
    selectUserId: (state) => state.user?.id,
  },
});

export const { login, refreshTokens, logout, setUser } = slice.actions;
export const { selectAuthTokens, selectHasAuthTokens, selectUser, selectUserId } = slice.selectors;

/** Older versions kept each token in a keychain entry of its own. */
async function migrateLegacyAuthStore(
  restored: Partial<AuthState> | undefined,
  whenStored: WhenStored,
): Promise<Partial<AuthState>> {
  if (restored) return restored;
  const [jwtToken, refreshToken, djangoToken] = await Promise.all(
    [JWT_TOKEN_KEY, REFRESH_TOKEN_KEY, DJANGO_TOKEN_KEY].map(readEntry),
  );
  whenStored(() => {
    for (const key of [CURRENT_USER_ID_STORAGE_KEY, JWT_TOKEN_KEY, REFRESH_TOKEN_KEY, DJANGO_TOKEN_KEY]) {
      removeSecureItem(key).catch(() => {});
    }
  });
  return { tokens: { jwtToken, refreshToken, djangoToken } };
}

const readEntry = async (key: string) => (await SecureStorage.getItem(key)) ?? undefined;

export const authReducer = persistRecord<AuthState>(
  {
    key: 'auth',
    storage: SecureStorage,
    version: 1,
    blacklist: ['user'],
    migrate: migrateLegacyAuthStore,
  },
  slice.reducer,
);
