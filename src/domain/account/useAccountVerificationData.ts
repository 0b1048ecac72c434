import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { identityCheck } from '@/platform/services/identityCheck';
import { facebookLogin } from '@/platform/services/signInFacebook';
import { getAccountData } from './getAccountData';
import type { Verification, VerificationType } from './verification';
import {
  getCertaloStatus,
  getUpToDateCurrentVerification,
  getVerificationStatus,
} from './verificationStatus';

const canBegin: Record<VerificationType, boolean> = {
  phone: true,
  email: true,
  facebook: facebookLogin.isAvailable,
  certalo: identityCheck.isAvailable,
  photo: true,
};

/** The user's verifications. `pending` is one that they have just gone through, which the server may not know of yet. */
export function useAccountVerificationData(pending?: Verification) {
  const { avatarSrc, certaloStatus, ...is } = getAccountData(useCurrentUser().user);
  const all: readonly Verification[] = [
    { type: 'phone', status: getVerificationStatus('phone', is.isPhoneVerified, pending) },
    { type: 'email', status: getVerificationStatus('email', is.isEmailVerified, pending) },
    { type: 'facebook', status: getVerificationStatus('facebook', is.isFBConnected, pending) },
    { type: 'certalo', status: getCertaloStatus(certaloStatus, pending) },
    { type: 'photo', status: getVerificationStatus('photo', is.isPhotoAdded, pending) },
  ];
  const verifications = all.filter(({ type, status }) => canBegin[type] || status !== 'unverified');
  return {
    avatarSrc,
    verifications,
    currentVerification: getUpToDateCurrentVerification(verifications, pending),
    isAccountVerificationComplete: verifications.every(({ status }) => status === 'verified'),
  };
}
