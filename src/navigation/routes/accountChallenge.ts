import type { AuthScreenContext } from '@/analytics/auth/authNames';
import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';

/** A change that the server refuses until a one-time code confirms it. */
export interface AccountChallenge {
  /** Sends the refused change again, with the code. */
  mfaRequiredTask: (header: MultifactorHeaderInfo) => Promise<unknown>;
  /** Called once the change was made; not for people who leave without it. */
  onCompleted: () => void;
  context: AuthScreenContext;
}

/** Details of a code that was sent; the code counts only together with these. */
export type SentCode = Omit<MultifactorHeaderInfo, 'otp'>;

export interface EmailedChallenge extends AccountChallenge {
  mfaResponse: SentCode;
  /** Phone number in ten digits. */
  phoneNumber: string;
}
