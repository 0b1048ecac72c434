import { AccountVerificationStatus } from './AccountVerificationStatus';
import type { VerificationItem } from './verificationKinds';

const email: VerificationItem = { type: 'email', status: 'pending' };

const verifications: VerificationItem[] = [
  { type: 'phone', status: 'verified' },
  email,
  { type: 'facebook', status: 'unverified' },
  { type: 'certalo', status: 'error', statusLabel: true },
  { type: 'photo', status: 'verified' },
];

export const preview = {
  title: 'Account verification',
  isFullWidth: true,
  Component: () => <AccountVerificationStatus currentVerification={email} verifications={verifications} />,
};
