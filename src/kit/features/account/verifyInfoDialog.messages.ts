import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const verifyInfoMessages = defineMessages({
  title: {
    id: 'account.verifyInfoDialog.title',
    defaultMessage: 'Verify Info',
    description: 'Verify Info Dialog title text',
  },
  firstName: {
    id: 'account.verifyInfoDialog.firstName',
    defaultMessage: 'First name',
    description: 'Verify Info Dialog first name label text',
  },
  lastName: {
    id: 'account.verifyInfoDialog.lastName',
    defaultMessage: 'Last name',
    description: 'Verify Info Dialog last name label text',
  },
  dob: {
    id: 'account.verifyInfoDialog.dob',
    defaultMessage: 'Date of birth',
    description: 'Verify Info Dialog date of birth label text',
  },
  save: {
    id: 'account.verifyInfoDialog.save',
    defaultMessage: 'Save',
    description: 'Verify Info Dialog save text',
  },
  required: {
    id: 'account.verifyInfoDialog.required',
    defaultMessage: 'Required',
    description: 'Verify Info Dialog required text',
  },
});

export const verifyInfoDescription = defineMessage<{ b: MessageTag; link: MessageTag }>({
  id: 'account.verifyInfoDialog.description',
  defaultMessage:
    'To promote transparency and prevent fraud, Stripe needs to verify your <b>legal name and date of birth</b>. <link>Learn more</link>',
  description: 'Verify Info Dialog description text',
});
