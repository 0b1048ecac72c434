import { type MessageDescriptor, useIntl } from 'react-intl';
import type { VerificationItem } from './verificationKinds';
import { verificationCopies as messages } from './verificationStatus.messages';

interface Copies {
  title: MessageDescriptor;
  pending?: { title: MessageDescriptor; subtitle: MessageDescriptor };
}

const copies: Partial<Record<VerificationItem['type'], Copies>> = {
  phone: { title: messages.phoneVerified },
  email: {
    title: messages.emailVerified,
    pending: { title: messages.emailPending, subtitle: messages.emailPendingDescription },
  },
  facebook: { title: messages.facebookVerified },
  photo: { title: messages.photoAdded },
  certalo: {
    title: messages.certaloVerified,
    pending: { title: messages.certaloPending, subtitle: messages.certaloPendingDescription },
  },
};

/** What is said about the verification that the user has just gone through. */
export function useVerificationStatusCopies(verification?: VerificationItem) {
  const { formatMessage } = useIntl();
  const known = verification && copies[verification.type];
  if (!known) return { title: '', description: formatMessage(messages.defaultDescription) };
  const pending = verification.status === 'pending' ? known.pending : undefined;
  return {
    title: formatMessage(pending?.title ?? known.title),
    description: formatMessage(messages.verificationStatusDescription),
    subtitle: pending && formatMessage(pending.subtitle),
  };
}
