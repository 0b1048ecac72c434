import { defineMessage, defineMessages } from 'react-intl';

export const profileLinkMessages = defineMessages({
  shareTitle: {
    id: 'account-stack.vanity-url-screen.title-share-vanity-url',
    defaultMessage: 'Your profile link',
    description: 'Title of the screen that shows the link to the user’s profile',
  },
  createTitle: {
    id: 'account-stack.vanity-url-screen.title-create-vanity-url',
    defaultMessage: 'Create your profile link',
    description: 'Title of the screen on which people choose the link to their profile',
  },
  shareMessage: {
    id: 'account-stack.vanity-url-screen.share-screen-message',
    defaultMessage: 'Share your profile',
    description: 'Headline above the link to the user’s profile',
  },
  shareSubtext: {
    id: 'account-stack.vanity-url-screen.share-screen-message-subtext',
    defaultMessage: 'Your link leads people to everything that you are selling.',
    description: 'Below the headline',
  },
  shareButton: {
    id: 'account-stack.vanity-url-screen.share-button-title',
    defaultMessage: 'Share link',
    description: 'Opens the phone’s ways to share something',
  },
  shareAction: {
    id: 'account-stack.vanity-url-screen.share-url-action-title',
    defaultMessage: 'Share my profile',
    description: 'Title of the phone’s ways to share something',
  },
  inputTitle: {
    id: 'account-stack.vanity-url-screen.create-url-input-title',
    defaultMessage: 'Profile link',
    description: 'Above the field for the last part of a web address',
  },
  inputHint: {
    id: 'account-stack.vanity-url-screen.create-url-input-hint',
    defaultMessage: 'your-name',
    description: 'Example in the field, as it would stand in a web address',
  },
  createButton: {
    id: 'account-stack.vanity-url-screen.create-url-button-title',
    defaultMessage: 'Create link',
    description: 'Registers the chosen link',
  },
  confirmTitle: {
    id: 'account-stack.vanity-url-screen.create-url-modal-are-you-sure',
    defaultMessage: 'Are you sure?',
    description: 'Title of the question before a link is registered',
  },
  confirmWarning: {
    id: 'account-stack.vanity-url-screen.create-url-modal-warning',
    defaultMessage: 'You can’t change your profile link later.',
    description: 'Text of the question before a link is registered',
  },
  termsInfo: {
    id: 'account-stack.vanity-url-screen.create-url-terms-of-service-info',
    defaultMessage: 'Your profile link must follow our',
    description: 'Followed by a link that says "Terms of Service"',
  },
  terms: {
    id: 'auth.terms',
    defaultMessage: 'Terms of Service',
    description: 'Title of the page with the terms',
  },
  invalidInput: {
    id: 'account-stack.vanity-url-screen.error-msg-invalid-input',
    defaultMessage: 'This link can’t be used. Try another one.',
    description: 'Under the field for a profile link',
  },
  nameUnavailable: {
    id: 'account-stack.vanity-url-screen.error-msg-name-unavailable',
    defaultMessage: 'This link isn’t available. Try another one.',
    description: 'Under the field for a profile link that somebody else has',
  },
  unableToVerify: {
    id: 'account-stack.vanity-url-screen.error-msg-unable-to-verify',
    defaultMessage: 'We couldn’t check whether this link is available.',
    description: 'Under the field for a profile link, when the server can’t be reached',
  },
});

export const urlPrefixMessage = defineMessage<{ site: string }>({
  id: 'account-stack.vanity-url-screen.url-prefix',
  defaultMessage: '{site}/p/',
  description: 'The first part of the web address, before what the user types',
});
