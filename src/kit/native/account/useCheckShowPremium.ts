interface Membership {
  isPremium?: boolean;
  isAutosDealer?: boolean;
  isSubPrimeDealer?: boolean;
  isBusinessAccount?: boolean;
}

/** Dealers and businesses have frames and badges of their own. */
export const useCheckShowPremium = (membership?: Membership): boolean =>
  Boolean(
    membership?.isPremium &&
      !membership.isAutosDealer &&
      !membership.isSubPrimeDealer &&
      !membership.isBusinessAccount,
  );
