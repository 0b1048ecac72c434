import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const identityMessages = defineMessages({
  title: {
    id: 'account.settings.certalo.title',
    defaultMessage: 'Verify your identity',
    description: 'Title of the screen on which people have their identity checked',
  },
  certaloDescription: {
    id: 'account.settings.certalo.certaloDescription',
    defaultMessage:
      'Securely scan your ID and verify your phone number to give others an increased sense of trust.',
    description: 'What the check of somebody’s identity is good for',
  },
  learnMore: {
    id: 'account.settings.certalo.learnMore',
    defaultMessage: 'Learn more',
    description: 'Opens an article about the check',
  },
  verify: {
    id: 'account.settings.certalo.verifyOfficialId',
    defaultMessage: 'Verify official ID',
    description: 'Starts the check of a driving licence',
  },
  postSubmitConfirmation: {
    id: 'account.settings.certalo.postSubmitConfirmation',
    defaultMessage: "Once you are CertaloVerified, we'll notify you via email.",
    description: 'Stands in place of the button once the photos have been sent',
  },
  failedDocument: {
    id: 'account.settings.certalo.failedDocument',
    defaultMessage: 'Document upload failed. Please check your Internet connection and try again.',
    description: 'The photos have been taken, but didn’t arrive',
  },
  submittedTitle: {
    id: 'certalo-verify-screen.confirmation-title',
    defaultMessage: 'Thanks for verifying your ID',
    description: 'Title of a dialog after the photos have been sent',
  },
  submittedBody: {
    id: 'certalo-verify-screen.confirmation-body',
    defaultMessage: 'We’re checking your photos. This can take up to 24 hours.',
    description: 'Text of a dialog after the photos have been sent',
  },
});

type Links = { linkOnfido: MessageTag; linkPrivacy: MessageTag; linkTerms: MessageTag };

export const termsAndConditionsMessage = defineMessage<Links>({
  id: 'account.settings.certalo.termsAndConditions',
  defaultMessage:
    "By clicking on the “Verify official ID” link below, you agree you have read, understand, and accept <linkOnfido>Onfido''s Facial Scan Policy and Release</linkOnfido>, <linkPrivacy>Onfido''s Privacy Policy</linkPrivacy> and <linkTerms>Onfido''s Terms of Service</linkTerms> and that you consent to the collection, use, and continued storage of any biometric information collected by Onfido, including facial scans.",
  description: 'Stands above the button that starts the check. "Onfido" is a company',
});
