import { defineMessages } from 'react-intl';

export const errorDialogMessages = defineMessages({
  title: {
    id: 'Validation.ErrorDialog.somethingWentWrong',
    defaultMessage: 'Something went wrong',
    description: 'Title of an error that has none of its own',
  },
  message: {
    id: 'Validation.ErrorDialog.tryAgain',
    defaultMessage: 'Please try again later.',
    description: 'Text of an error that has none of its own',
  },
  ok: {
    id: 'Validation.ErrorDialog.ok',
    defaultMessage: 'OK',
    description: 'The only button of an error',
  },
  dismiss: {
    id: 'Validation.ErrorDialog.dismiss',
    defaultMessage: 'Dismiss',
    description: 'Closes an error that also offers something else to do',
  },
});
