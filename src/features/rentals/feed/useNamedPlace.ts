import { useEffect, useState } from 'react';
import { useAddressAutocomplete } from '@/domain/location/useAddressAutocomplete';
import { toPlace } from './rentalsFeed';

/** Finds out where a place lies of which only the name is known, if there is one. */
export function useNamedPlace(name: string | undefined) {
  const { getAddressCoordinates } = useAddressAutocomplete();
  const [answer, setAnswer] = useState<{ name: string; place?: ReturnType<typeof toPlace> }>();

  useEffect(() => {
    if (!name) return undefined;
    let isWanted = true;
    const take = (place?: ReturnType<typeof toPlace>) => {
      if (isWanted) setAnswer({ name, place });
    };
    getAddressCoordinates(name).then(
      (location) => take(toPlace(location)),
      () => take(),
    );
    return () => {
      isWanted = false;
    };
  }, [name, getAddressCoordinates]);

  const isKnown = !name || answer?.name === name;
  return { place: name && isKnown ? answer?.place : undefined, isLookingUp: !isKnown };
}
