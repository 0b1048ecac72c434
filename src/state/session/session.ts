import { selectAuthTokens, selectHasAuthTokens, selectUserId } from '../slices/auth';
import { useAppSelector } from '../store';

/** The held tokens, each absent while nobody is signed in. */
export const useAuthTokens = () => useAppSelector(selectAuthTokens);

/** Signed in means that tokens are held; the user's record may still be loading. */
export const useHasAuthTokens = () => useAppSelector(selectHasAuthTokens);

export const useIsLoggedIn = useHasAuthTokens;

/** Absent while nobody is signed in and until their record has loaded. */
export const useAuthUserId = () => useAppSelector(selectUserId);

export const useUserId = () => [useAuthUserId()] as const;
