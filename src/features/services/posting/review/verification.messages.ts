import { defineMessage, defineMessages } from 'react-intl';

export const verificationMessages = defineMessages({
  certaloVerifyTitle: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloVerifyTitle',
    defaultMessage: 'Verification required',
    description: 'Title of the dialog that asks people to prove who they are',
  },
  certaloVerifyDescription: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloVerifyDescription',
    defaultMessage: 'Please complete our quick, one time verification process to help keep Lindora safe.',
    description: 'Text of the dialog that asks people to prove who they are',
  },
  certaloCancelLabel: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloCancelLabel',
    defaultMessage: 'Cancel',
    description: 'Puts off the proof of identity',
  },
  certaloVerifyCta: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloVerifyCta',
    defaultMessage: 'Verify me',
    description: 'Begins the proof of identity',
  },
  certaloInProgressTitle: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloInProgressTitle',
    defaultMessage: 'Verification in progress',
    description: 'Title of the dialog while the identity is being checked',
  },
  certaloInProgressDescription: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloInProgressDescription',
    defaultMessage:
      "Please wait a few seconds and try posting again. You'll be able to post once it's complete.",
    description: 'Text of the dialog while the identity is being checked',
  },
  certaloInProgressCta: {
    id: 'servicePosting.usePostServiceCertaloVerification.certaloInProgressCta',
    defaultMessage: 'OK',
    description: 'Closes the dialog',
  },
});

export const updateAppMessages = {
  title: defineMessage({
    id: 'service-posting.updateAppDialog.title',
    defaultMessage: 'Update the app',
    description: 'Title of the dialog when a post needs a newer version of the app',
  }),
  description: defineMessage({
    id: 'service-posting.updateAppDialog.description',
    defaultMessage:
      'Ready to complete your service post purchase? First, please update the app to use our latest verification features, required for this transaction.',
    description: 'Text of the dialog when a post needs a newer version of the app',
  }),
  button: defineMessage({
    id: 'service-posting.updateAppDialog.button',
    defaultMessage: 'Update now',
    description: 'Opens the app’s page in the store',
  }),
  storeNotFound: defineMessage({
    id: 'service-posting.updateAppDialog.storeNotFound',
    defaultMessage: 'Store not found',
    description: 'Title of the dialog when the phone has no store',
  }),
  makeSureYouHaveTheStoreApp: defineMessage<{ storeApp: string }>({
    id: 'service-posting.updateAppDialog.makeSureYouHaveTheStoreApp',
    defaultMessage: 'Make sure you have the {storeApp} installed.',
    description: 'Text of the dialog when the phone has no store; {storeApp} is the store’s name',
  }),
  ok: defineMessage({
    id: 'service-posting.updateAppDialog.ok',
    defaultMessage: 'OK',
    description: 'Closes the dialog',
  }),
};
