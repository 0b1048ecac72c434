import type { AccountScreenNames } from '@/analytics/account/accountNames';
import { OpenURL } from '@/navigation/OpenURL';

/** The system itself asks before it dials. */
export const useCallBusiness = (_screen?: AccountScreenNames) => OpenURL.openDialerForNumer;
