import { LDStorageController } from '@/state/storage/LDStorageController';
import { LAST_ACCOUNT_PAGE_REFRESH } from '@/state/storage/storageKeys';

/** When the user's record was last loaded for the account tab. */
export const lastAccountRefresh = LDStorageController(LAST_ACCOUNT_PAGE_REFRESH, 0);

/** Account numbers have changed: the account tab loads them again when it is seen next. */
export const markAccountAsStale = () => void lastAccountRefresh.setItem(0).catch(() => undefined);
