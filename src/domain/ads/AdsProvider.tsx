import { createContext, type PropsWithChildren, useEffect, useState } from 'react';
import { clearAdEvents } from '@/state/slices/adsDevSettings';
import { useAppDispatch } from '@/state/store';
import { createAdRegistry } from './adRegistry';

export const AdsProviderContext = createContext(createAdRegistry());

/** Holds what ads have to agree on for the run of the app. */
export function AdsProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const [registry] = useState(createAdRegistry);
  useEffect(() => {
    dispatch(clearAdEvents());
  }, [dispatch]);
  return <AdsProviderContext value={registry}>{children}</AdsProviderContext>;
}
