import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getAccountData } from './getAccountData';
import type { Verification } from './verification';
import {
  getCertaloStatus,
  getUpToDateCurrentVerification,
  getVerificationStatus,
} from './verificationStatus';

/** The user's verifications. `pending` is one that they have just gone through, which the server may not know of yet. */
export function useAccountVerificationData(pending?: Verification) {
  const { avatarSrc, certaloStatus, ...is } = getAccountData(useCurrentUser().user);
  const verifications: readonly Verification[] = [
    { type: 'phone', status: getVerificationStatus('phone', is.isPhoneVerified, pending) },
    { type: 'email', status: getVerificationStatus('email', is.isEmailVerified, pending) },
    { type: 'facebook', status: getVerificationStatus('facebook', is.isFBConnected, pending) },
    { type: 'certalo', status: getCertaloStatus(certaloStatus, pending) },
    { type: 'photo', status: getVerificationStatus('photo', is.isPhotoAdded, pending) },
  ];
  return {
    avatarSrc,
    verifications,
    currentVerification: getUpToDateCurrentVerification(verifications, pending),
    isAccountVerificationComplete: verifications.every(({ status }) => status === 'verified'),
  };
}
