export type VerificationType = 'phone' | 'email' | 'facebook' | 'certalo' | 'photo';
export type VerificationStatus = 'verified' | 'pending' | 'unverified';

/** One of the ways in which people show who they are, and how far they have come with it. */
export interface Verification {
  type: VerificationType;
  status: VerificationStatus;
}
