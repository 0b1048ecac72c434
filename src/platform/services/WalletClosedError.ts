/** For buyers who close the payment sheet and authorise nothing. */
export class WalletClosedError extends Error {
  override name = 'WalletClosedError';
}
