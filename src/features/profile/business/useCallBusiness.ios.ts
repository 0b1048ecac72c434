import { OpenURL } from '@/navigation/OpenURL';

/** The system itself asks before it dials. */
export const useCallBusiness = () => OpenURL.openDialerForNumer;
