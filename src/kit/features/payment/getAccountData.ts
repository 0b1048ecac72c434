interface AccountAddress {
  line1?: string;
  line2?: string;
  postalCode?: string;
  city?: string;
  state?: string;
}

export interface AccountData {
  businessType?: string;
  company?: { address?: AccountAddress; name?: string; taxId?: string };
  individual?: {
    address?: AccountAddress;
    firstName?: string;
    lastName?: string;
    dob?: unknown;
    ssnLast4?: string;
    idNumber?: string;
  };
}

const writeAddress = ({ line1, line2, postalCode, city, state }: AccountAddress = {}) => ({
  line1,
  line2,
  postal_code: postalCode,
  city,
  state,
});

/** An account's holder, as the card processor wants them described. */
export function getAccountData({ businessType, company = {}, individual = {} }: AccountData) {
  if (businessType === 'company') {
    const { address, name, taxId } = company;
    return { business_type: businessType, company: { address: writeAddress(address), name, tax_id: taxId } };
  }
  const { address, firstName, lastName, dob, ssnLast4, idNumber } = individual;
  return {
    business_type: businessType,
    individual: {
      address: writeAddress(address),
      first_name: firstName,
      last_name: lastName,
      dob,
      ssn_last_4: ssnLast4,
      id_number: idNumber,
    },
  };
}
