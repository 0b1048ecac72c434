import { errorMessages } from './errors.messages';

/** What a dialog or an error view shows of a failure. */
export interface LDException {
  title?: string;
  message?: string;
  code?: string;
  httpStatusCode?: number;
  /** The check that the user has to pass first, such as a code sent to the phone. */
  challengeId?: string;
  icon?: { url?: string; visible?: boolean };
  dismissible?: boolean;
  actions?: readonly LDExceptionAction[];
}

export interface LDExceptionAction {
  label?: string;
  /** A path of the router or a web address. */
  actionPath?: string;
  icon?: string;
}

export const DEFAULT_SOMETHING_WENT_WRONG = {
  title: errorMessages.title.defaultMessage,
  message: errorMessages.description.defaultMessage,
} satisfies LDException;
