interface Membership {
  isPremium?: boolean;
  isAutosDealer?: boolean;
  isSubPrimeDealer?: boolean;
  isBusinessAccount?: boolean;
}

/** Whether the premium frame is shown. Dealers and businesses have frames and badges of their own. */
export const useCheckShowPremium = (membership?: Membership): boolean =>
  Boolean(
    membership?.isPremium &&
      !membership.isAutosDealer &&
      !membership.isSubPrimeDealer &&
      !membership.isBusinessAccount,
  );
