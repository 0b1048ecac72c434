import { defineMessages } from 'react-intl';

export const errorStateMessages = defineMessages({
  title: {
    id: 'instrumentation.ErrorState.title',
    defaultMessage: 'Sorry, something went wrong',
    description: 'Title where content failed to load',
  },
  description: {
    id: 'instrumentation.ErrorState.description',
    defaultMessage: "We're working on a solution and will fix this as soon as possible.",
    description: 'Explanation where content failed to load',
  },
  networkTitle: {
    id: 'instrumentation.ErrorState.networkTitle',
    defaultMessage: 'Network connection lost',
    description: 'Title where content failed to load without a connection',
  },
  networkDescription: {
    id: 'instrumentation.ErrorState.networkDescription',
    defaultMessage: 'To continue using Lindora, please connect to the internet.',
    description: 'Explanation where content failed to load without a connection',
  },
  goneTitle: {
    id: 'instrumentation.ErrorState.goneTitle',
    defaultMessage: 'We can’t find this',
    description: 'Title where a link leads to something that isn’t there',
  },
  goneDescription: {
    id: 'instrumentation.ErrorState.goneDescription',
    defaultMessage: 'It was removed, or belongs to somebody else.',
    description: 'Explanation where a link leads to something that isn’t there',
  },
  actionButtonLabel: {
    id: 'instrumentation.ErrorState.actionButtonLabel',
    defaultMessage: 'Try again',
    description: 'Button that loads the content anew',
  },
});

export const errorDialogMessages = defineMessages({
  acknowledgeButtonLabel: {
    id: 'instrumentation.ErrorDialog.acknowledgeButtonLabel',
    defaultMessage: 'Got it',
    description: 'The only button of an error dialog: closes it',
  },
  dismissButtonLabel: {
    id: 'instrumentation.ErrorDialog.dismissButtonLabel',
    defaultMessage: 'Dismiss',
    description: 'Closes an error dialog that also offers something to do',
  },
});

export const errorBoundaryMessages = defineMessages({
  title: {
    id: 'core.ErrorBoundaryFallback.title',
    defaultMessage: 'Sorry, something went wrong',
    description: 'Title of a screen that could not be drawn',
  },
  description: {
    id: 'core.ErrorBoundaryFallback.description',
    defaultMessage: 'Please tap "Try again" to refresh the screen.',
    description: 'Explanation on a screen that could not be drawn',
  },
  button: {
    id: 'core.ErrorBoundaryFallback.button',
    defaultMessage: 'Try again',
    description: 'Button that draws the screen anew',
  },
});

export const forbiddenRequestMessages = defineMessages({
  title: {
    id: 'settings.ForbiddenRequestScreen.title',
    defaultMessage: 'Something went wrong',
    description: 'Title where the server refuses to serve the app, without a reason of its own',
  },
  description: {
    id: 'settings.ForbiddenRequestScreen.description',
    defaultMessage: 'Please try again later.',
    description: 'Explanation where the server refuses to serve the app, without a reason of its own',
  },
});
