import { GraphQLError } from 'graphql';

export interface RefusalDetails {
  /** What the app's screens and links act on: "INVALID_CREDENTIALS", "CAPTCHA_REQUIRED". */
  code: string;
  title: string;
  message: string;
  /** The status that the failure would have as an HTTP answer. */
  status?: number;
  challengeId?: string;
  dismissible?: boolean;
  /** Buttons of the error dialog; a path of the app's router or an address. */
  actions?: readonly { label: string; actionPath: string }[];
}

/** A refusal that the user is to read or to act on, in the record that the app's error dialogs show. */
export function refusal({
  code,
  title,
  message,
  status = 400,
  challengeId,
  dismissible = true,
  actions,
}: RefusalDetails) {
  const error = {
    title,
    description: message,
    error_code: code,
    challengeId,
    context: {
      title,
      message,
      dismissible,
      actions: actions?.map(({ label, actionPath }) => ({ label, action_path: actionPath })),
    },
  };
  const originalError = { code: status, challenge_id: challengeId, challengeId, error };
  return new GraphQLError(message, { extensions: { code, exception: { originalError } } });
}

/** The app compares these codes as numbers. */
function statusError(status: number, message: string) {
  return new GraphQLError(message, { extensions: { code: status } });
}

export const forbidden = (message = "You can't see or change this.") => statusError(403, message);
export const notFound = (message = "This doesn't exist.") => statusError(404, message);
export const gone = (message = 'This is no longer available.') => statusError(410, message);
export const blocked = (message = 'Your access has been blocked.') => statusError(1020, message);

/** Makes the app renew its session once and repeat the request. */
export const unauthenticated = (message = 'Please log in.') =>
  new GraphQLError(message, { extensions: { code: 'UNAUTHENTICATED' } });

export const serverFault = (message = 'Something went wrong on our side.') =>
  new GraphQLError(message, { extensions: { code: 'INTERNAL_SERVER_ERROR' } });

export const notImplemented = (operation: string) =>
  new GraphQLError(`The local backend doesn't answer "${operation}" yet.`, {
    extensions: { code: 'NOT_IMPLEMENTED' },
  });
