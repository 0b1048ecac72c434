import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { findStreetAddress } from '../findStreetAddress';
import { type EventAddress, isCompleteAddress, type LocalEventPostFormValues } from '../form/eventPost';

type LocationError = 'invalidLocationError' | 'fullAddressError';

/** Turns a chosen suggestion into an address. Only the last one chosen counts. */
export function useLocalEventAddressSearch() {
  const { location } = useFormikContext<LocalEventPostFormValues>().values;
  const [addressDraft, setAddressDraft] = useState<EventAddress | undefined>(
    isCompleteAddress(location) ? location : undefined,
  );
  const [error, setError] = useState<LocationError>();
  const { run: find, cancel } = useLatestCall(findStreetAddress);
  const [isLooking, setIsLooking] = useState(false);

  function resetAddressDraft() {
    cancel();
    setIsLooking(false);
    setAddressDraft(undefined);
    setError(undefined);
  }

  return {
    addressDraft,
    resetAddressDraft,
    error,
    /** Shows an error if a text was left without choosing one of the suggestions. */
    reportUnchosen: () => {
      if (!addressDraft && !isLooking && !error) setError('invalidLocationError');
    },
    /** Answers whether the text was an address; nothing once something else was chosen or typed. */
    async selectLocalEventAddress(text: string): Promise<boolean | undefined> {
      resetAddressDraft();
      setIsLooking(true);
      const answer = await find(text).catch(() => 'unknown' as const);
      if (!answer) return undefined;
      setIsLooking(false);
      if (answer === 'unknown') {
        setError('invalidLocationError');
        return false;
      }
      const { street, city, state, zipcode, lat, lon } = answer;
      const address = {
        streetAddress1: street,
        city,
        state,
        zipcode,
        latitude: String(lat),
        longitude: String(lon),
      };
      if (isCompleteAddress(address)) setAddressDraft(address);
      else setError('fullAddressError');
      return isCompleteAddress(address);
    },
  };
}
