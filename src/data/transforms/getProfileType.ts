export enum ProfileType {
  Auto = 'auto',
  /** A store. */
  Merchant = 'merchant',
  User = 'user',
  /** The account is closed. */
  Deactivated = 'deactivated',
}

export interface TypedProfile {
  notActive?: boolean | null;
  isAutosDealer?: boolean | null;
  /** The e-mail address is sent for stores only. */
  emailAddress?: string | null;
}

export function getProfileType({ notActive, isAutosDealer, emailAddress }: TypedProfile): ProfileType {
  if (notActive) return ProfileType.Deactivated;
  if (isAutosDealer) return ProfileType.Auto;
  return emailAddress ? ProfileType.Merchant : ProfileType.User;
}
