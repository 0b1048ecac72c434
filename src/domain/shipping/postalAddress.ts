import type { Address } from '@/graphql/generated/schema';

type Field = 'name' | 'street1' | 'street2' | 'city' | 'state' | 'zip' | 'country';

/** Postal address of the server, of which any line may be missing. */
export type PostalAddress = Partial<Pick<Address, Field>>;

/** Typed address, as it stands in the form. */
export interface TypedAddress {
  name: string;
  street1: string;
  street2?: string;
  city: string;
  state: string;
  zip: string;
  country?: string;
}

export type AddressField = keyof TypedAddress;

export function toTypedAddress(address: PostalAddress | null | undefined): TypedAddress {
  const { name, street1, street2, city, state, zip, country } = address ?? {};
  return {
    name: name ?? '',
    street1: street1 ?? '',
    ...(street2 && { street2 }),
    city: city ?? '',
    state: state ?? '',
    zip: zip ?? '',
    country: country ?? '',
  };
}

const REQUIRED: readonly AddressField[] = ['street1', 'city', 'state', 'zip'];

/** Missing fields that a parcel can't do without. */
export const missingFields = (address: TypedAddress, includeName: boolean): readonly AddressField[] =>
  REQUIRED.concat(includeName ? 'name' : []).filter((field) => !address[field]);

/** Place line: "Springfield, IL 62704", or as much of it as is known. */
export function formatPlaceLine({ city, state, zip }: PostalAddress): string {
  const place = [city, state].filter(Boolean).join(', ');
  return [place, zip].filter(Boolean).join(' ');
}
