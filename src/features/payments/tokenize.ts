import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import {
  type BankAccountRecord,
  type CardRecord,
  cardProcessor,
  type IdentityRecord,
} from '@/platform/services/cardProcessor';

async function logFailure(token: Promise<string>) {
  try {
    return await token;
  } catch (error) {
    LdAnalyticsDebug.logError(error, 'Tokenization failed');
    throw error;
  }
}

// Card and bank details stay on the phone: our own servers get the token only.
export const tokenizeCreditCard = (card: CardRecord) => logFailure(cardProcessor.tokenizeCard(card));

export const tokenizeBankAccount = (account: BankAccountRecord) =>
  logFailure(cardProcessor.tokenizeBankAccount(account));

export const tokenizeUserKYC = (identity: IdentityRecord) => logFailure(cardProcessor.tokenizeKYC(identity));
