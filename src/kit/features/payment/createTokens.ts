import type { TokenResult, useCardElements } from '@/platform/services/cardElements';
import { type AccountData, getAccountData } from './getAccountData';

export interface CardData {
  name?: string;
  addressZip?: string;
  addressCountry?: string;
  currency?: string;
}

export interface BankAccountData {
  routingNumber?: string;
  accountNumber?: string;
  accountHolderName?: string;
  accountHolderType?: string;
  country?: string;
  currency?: string;
}

const failure = (message: string): TokenResult => ({ error: { type: 'api_error', message } });

/** Makes tokens of payment and identity data. The promises never reject: errors stand in the result. */
export function createTokens({ library, elements }: ReturnType<typeof useCardElements>) {
  type Library = NonNullable<typeof library>;
  type Elements = NonNullable<typeof elements>;

  async function run(create: (library: Library, elements: Elements) => Promise<TokenResult>) {
    if (!library || !elements) return failure("Stripe library wasn't loaded correctly");
    try {
      return await create(library, elements);
    } catch {
      return failure('There was an error generating the token');
    }
  }

  return {
    createCreditCardToken: ({ name, addressZip, addressCountry, currency }: CardData) =>
      run(async (loaded, mounted) => {
        const field = mounted.get('cardNumber');
        if (!field) return failure("Stripe element wasn't found");
        const data = { name, address_zip: addressZip, address_country: addressCountry, currency };
        return loaded.createToken(field, data);
      }),
    createBankAccountToken: (account: BankAccountData) =>
      run((loaded) =>
        loaded.createToken('bank_account', {
          routing_number: account.routingNumber,
          account_number: account.accountNumber,
          account_holder_name: account.accountHolderName,
          account_holder_type: account.accountHolderType,
          country: account.country,
          currency: account.currency,
        }),
      ),
    createAccountToken: (account: AccountData) =>
      run((loaded) => loaded.createToken('account', getAccountData(account))),
    createPiiToken: ({ personalIdNumber }: { personalIdNumber?: string }) =>
      run((loaded) => loaded.createToken('pii', { personal_id_number: personalIdNumber })),
    /** Empties the card's fields. Answers whether there were any. */
    resetStripeElements: (): boolean => {
      const mounted = [...(elements?.values() ?? [])];
      for (const field of mounted) field.clear();
      return mounted.length > 0;
    },
  };
}
