import { selectSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import type { LocationDetails } from './LocationDetails';

/** The place around which people search, at this moment. Components use `useSearchLocation` instead. */
export const getUserSearchLocation = (): LocationDetails | undefined =>
  selectSearchLocation(store.getState());
