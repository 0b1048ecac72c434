import { LdCertaloStatus } from '@/graphql/generated/schema';
import type { Verification } from './verification';
import {
  getCertaloStatus,
  getUpToDateCurrentVerification,
  getVerificationStatus,
} from './verificationStatus';

const email = (status: Verification['status']): Verification => ({ type: 'email', status });
const certalo: Verification = { type: 'certalo', status: 'pending' };

test('believes the server once it calls something verified, and until then what was just begun', () => {
  expect(getVerificationStatus('email', true, email('pending'))).toBe('verified');
  expect(getVerificationStatus('email', false, email('pending'))).toBe('pending');
  expect(getVerificationStatus('phone', undefined, email('verified'))).toBe('unverified');
});

test('checks the identity anew after each scan', () => {
  expect(getCertaloStatus(LdCertaloStatus.CertaloVerified)).toBe('verified');
  expect(getCertaloStatus(LdCertaloStatus.JoinCertalo)).toBe('unverified');
  expect(getCertaloStatus(LdCertaloStatus.CertaloVerified, certalo)).toBe('pending');
});

test('tells what the user has just gone through in its latest state', () => {
  expect(getUpToDateCurrentVerification([email('verified')], email('pending'))).toEqual(email('verified'));
  expect(getUpToDateCurrentVerification([email('unverified')], email('pending'))).toEqual(email('pending'));
  expect(getUpToDateCurrentVerification([email('verified')])).toBeUndefined();
});
