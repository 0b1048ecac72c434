import { LdCertaloStatus } from '@/graphql/generated/schema';
import type { Verification, VerificationStatus, VerificationType } from './verification';

/** Verifications that the server knows as done stay done; before that, the user's last step counts. */
export function getVerificationStatus(
  type: VerificationType,
  isVerified: boolean | undefined,
  pending?: Verification,
): VerificationStatus {
  if (isVerified) return 'verified';
  return pending?.type === type ? pending.status : 'unverified';
}

/** Certalo scans: a new one is checked anew, also for people who were verified before. */
export function getCertaloStatus(
  status: LdCertaloStatus | undefined,
  pending?: Verification,
): VerificationStatus {
  if (pending?.type === 'certalo') return pending.status;
  if (status === LdCertaloStatus.CertaloVerified) return 'verified';
  return status === LdCertaloStatus.CertaloPending ? 'pending' : 'unverified';
}

/** The verification that the user has just gone through, verified as soon as anybody knows it is. */
export function getUpToDateCurrentVerification(
  verifications: readonly Verification[],
  pending?: Verification,
): Verification | undefined {
  const known = verifications.find(({ type }) => type === pending?.type);
  return known?.status === 'verified' ? known : pending;
}
