import { defineMessages } from 'react-intl';

export const termsDialogMessages = defineMessages({
  title: {
    id: 'account.TermsDialog.title',
    defaultMessage: "We've updated our Terms of Service",
    description: 'Title of the dialog that shows new terms',
  },
  description: {
    id: 'account.TermsDialog.acceptDescription',
    defaultMessage:
      "To help improve the Lindora experience for our users, we've updated our Terms of Service. Please review the changes below.",
    description: 'Above the new terms',
  },
  terms: {
    id: 'account.TermsDialog.Term',
    defaultMessage: 'Terms of Service',
    description: 'Opens the new terms',
  },
  explanation: {
    id: 'account.TermsDialog.acceptExplanation',
    defaultMessage: 'By tapping the button shown above, you agree to the Lindora Terms of Service.',
    description: 'Below "Accept"',
  },
  explanationForScreenReaders: {
    id: 'account.TermsDialog.acceptExplanationSr',
    defaultMessage:
      'By tapping this button, you agree to the Lindora Terms of Service. This dialog can only be closed by choosing to accept our Terms of Service.',
    description: 'Describes "Accept" to screen readers',
  },
});
