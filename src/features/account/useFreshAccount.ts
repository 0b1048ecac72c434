import { lastAccountRefresh } from '@/domain/account/accountRefresh';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useOnFocus } from '@/navigation/useOnFocus';

/** Milliseconds for which the user's record is good enough for the account tab. */
export const ACCOUNT_DATA_STALE_TIME = 300_000;

/** Loads the user's record anew whenever the screen is seen again after a while. */
export function useFreshAccount() {
  const { refetchUser } = useCurrentUser();
  async function ensureFreshData() {
    const now = Date.now();
    if (now - (await lastAccountRefresh.getItem()) <= ACCOUNT_DATA_STALE_TIME) return;
    refetchUser(AccountRefreshSource.ACCOUNT);
    await lastAccountRefresh.setItem(now);
  }
  // Storage may fail: the user's record then stays as it is.
  useOnFocus(() => void ensureFreshData().catch(() => undefined));
}
