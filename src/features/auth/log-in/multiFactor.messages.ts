import { defineMessages } from 'react-intl';

export const multiFactorMessages = defineMessages({
  header: {
    id: 'account-stack.verify-phone.code-header',
    defaultMessage: 'Enter the code',
    description: 'Heading above the field for a code; below it stands where the code went',
  },
  code: {
    id: 'account-stack.verify-phone.code',
    defaultMessage: 'Code',
    description: 'Label of the field for a code',
  },
  resend: {
    id: 'account-stack.verify-phone.resend',
    defaultMessage: 'Send a new code',
    description: 'Button for people who got no code',
  },
  verify: {
    id: 'account-stack.verify-phone.verify',
    defaultMessage: 'Verify',
    description: 'Button that checks the code',
  },
});
