import { invalidInput } from '../../errors';
import { typedText } from '../../typedText';
import type { PostalAddress } from './sale';

const LONGEST_LINE = 100;

/** An address that a parcel service would take. */
export function checkAddress({ name, street1, street2, city, state, zip }: PostalAddress): PostalAddress {
  const address = {
    name: typedText(name, LONGEST_LINE),
    street1: typedText(street1, LONGEST_LINE),
    street2: typedText(street2, LONGEST_LINE) || undefined,
    city: typedText(city, LONGEST_LINE),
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
