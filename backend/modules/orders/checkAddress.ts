import { invalidInput } from '../../errors';
import type { PostalAddress } from './sale';

/** An address that a parcel service would take. */
export function checkAddress({ name, street1, street2, city, state, zip }: PostalAddress): PostalAddress {
  const address = {
    name: name.trim(),
    street1: street1.trim(),
    street2: street2?.trim() || undefined,
    city: city.trim(),
    state: state.trim().toUpperCase(),
    zip: zip.trim(),
  };
  if (!(address.name && address.street1 && address.city))
    throw invalidInput('Some of the address is missing.');
  if (!/^[A-Z]{2}$/.test(address.state))
    throw invalidInput('Write the state with its two letters, such as IL.');
  if (!/^\d{5}(-\d{4})?$/.test(address.zip)) throw invalidInput('A ZIP code has five digits.');
  return address;
}
