import { defineMessages } from 'react-intl';

export const errorMessages = defineMessages({
  title: {
    id: 'instrumentation.ErrorDialog.title',
    defaultMessage: 'Sorry, something went wrong',
    description: 'Title of an error for which the server gave no text of its own',
  },
  description: {
    id: 'instrumentation.ErrorDialog.description',
    defaultMessage: "We're working on a solution and will fix this as soon as possible.",
    description: 'Explanation of an error for which the server gave no text of its own',
  },
});
