import { useEffect, useEffectEvent } from 'react';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';

/** Leads whoever asks for the selling dashboard to their listings, once the router is free. */
export function SellingScreen() {
  const { navigateToMyListings } = useMyListingsNavigation();
  const goOn = useEffectEvent(() => navigateToMyListings());
  useEffect(() => {
    LDNavigation.performWhenAvailable(() => goOn());
  }, []);
  return null;
}
