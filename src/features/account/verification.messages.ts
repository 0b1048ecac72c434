import { defineMessages } from 'react-intl';

export const verificationMessages = defineMessages({
  phone: {
    id: 'account.verification.phone',
    defaultMessage:
      'Phone{status, select, verified { verified} pending { verification pending} other { not verified}}',
    description: 'Says what a badge of the account page means',
  },
  email: {
    id: 'account.verification.email',
    defaultMessage:
      'Email{status, select, verified { verified} pending { verification pending} other { not verified}}',
    description: 'Says what a badge of the account page means',
  },
  facebook: {
    id: 'account.verification.facebook',
    defaultMessage:
      'Facebook{status, select, verified { verified} pending { verification pending} other { not verified}}',
    description: 'Says what a badge of the account page means',
  },
  certalo: {
    id: 'account.verification.certalo',
    defaultMessage:
      'Identity{status, select, verified { verified} pending { verification pending} other { not verified}}',
    description: 'Says what a badge of the account page means',
  },
  photo: {
    id: 'account.verification.photo',
    defaultMessage:
      'Photo{status, select, verified { verified} pending { verification pending} other { not verified}}',
    description: 'Says what a badge of the account page means',
  },
});
