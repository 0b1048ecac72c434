import { BankAccountVerification } from '@/kit/core/icons/BankAccountVerification';
import { CertaloVerification } from '@/kit/core/icons/CertaloVerification';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { EmailVerification } from '@/kit/core/icons/EmailVerification';
import { FacebookVerification } from '@/kit/core/icons/FacebookVerification';
import { IdentityVerification } from '@/kit/core/icons/IdentityVerification';
import { PhoneVerification } from '@/kit/core/icons/PhoneVerification';
import { PhotoVerification } from '@/kit/core/icons/PhotoVerification';

/** One way in which people show who they are, and how far they have come with it. */
export interface VerificationItem {
  type: 'phone' | 'email' | 'facebook' | 'photo' | 'certalo' | 'bank account' | 'identity';
  status: 'unverified' | 'verified' | 'pending' | 'error';
  /** Title in place of the kind's own. */
  title?: string;
  /** Writes the status below the icon. */
  statusLabel?: boolean;
}

interface Kind {
  Icon: SvgIconComponent;
  title: string;
}

const email: Kind = { Icon: EmailVerification, title: 'Email' };

const kinds: Partial<Record<string, Kind>> = {
  facebook: { Icon: FacebookVerification, title: 'Social' },
  phone: { Icon: PhoneVerification, title: 'Phone' },
  photo: { Icon: PhotoVerification, title: 'Photo' },
  certalo: { Icon: CertaloVerification, title: 'Certalo' },
  'bank account': { Icon: BankAccountVerification, title: 'Bank account' },
  identity: { Icon: IdentityVerification, title: 'Identity' },
};

export function getVerificationIcon(type: VerificationItem['type']) {
  const { Icon } = kinds[type] ?? email;
  return <Icon fontSize="large" />;
}

export const getVerificationTitle = (type: VerificationItem['type']) => (kinds[type] ?? email).title;
