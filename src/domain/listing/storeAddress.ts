/** A store's address in parts, or as one text: street first, then a comma and the rest. */
export type StoreAddress =
  string | { street1: string; street2?: string | null; city: string; state: string; zipCode: string };

/** The two lines in which an address is shown. */
export function formatStoreAddress(address: StoreAddress | null | undefined) {
  if (!address) return { primaryAddress: '', addressDetails: '' };
  if (typeof address === 'string') {
    const [street = '', ...town] = address.split(',');
    return { primaryAddress: street, addressDetails: town.join(',').trim() };
  }
  const { street1, street2, city, state, zipCode } = address;
  return {
    primaryAddress: [street1, street2].filter(Boolean).join(' '),
    addressDetails: `${city}, ${state} ${zipCode}`,
  };
}
