import { GraphQLError } from 'graphql';

/** An error that the caller is told about, with the status that it has outside GraphQL. */
export class Refusal extends GraphQLError {
  constructor(
    message: string,
    readonly status: number,
    extensions: Record<string, unknown>,
  ) {
    super(message, { extensions });
  }
}

interface RefusalDetails {
  /** What the app's screens and links act on: "INVALID_CREDENTIALS", "CAPTCHA_REQUIRED", 403. */
  code: string | number;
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
    error_code: String(code),
    challengeId,
    context: {
      title,
      message,
      dismissible,
      actions: actions?.map(({ label, actionPath }) => ({ label, action_path: actionPath })),
    },
  };
  const originalError = { code: status, challenge_id: challengeId, challengeId, error };
  return new Refusal(message, status, { code, exception: { originalError } });
}

export const invalidInput = (message: string) =>
  refusal({ code: 'INVALID_INPUT', title: 'Please check your details', message });

/** The app compares these codes as numbers. */
export const forbidden = (message = "You can't see or change this.") =>
  refusal({ code: 403, title: "That isn't possible", message, status: 403 });
export const notFound = (message = "This doesn't exist.") =>
  refusal({ code: 404, title: 'No longer there', message, status: 404 });
export const gone = (message = 'This is no longer available.') =>
  refusal({ code: 410, title: 'No longer there', message, status: 410 });
export const blocked = (message = 'Your access has been blocked.') =>
  new Refusal(message, 403, { code: 1020 });

/** Makes the app renew its session once and repeat the request. */
export const unauthenticated = (message = 'Please log in.') =>
  new Refusal(message, 401, { code: 'UNAUTHENTICATED' });

export const serverFault = (message = 'Something went wrong on our side.') =>
  new Refusal(message, 500, { code: 'INTERNAL_SERVER_ERROR' });

export const notImplemented = (operation: string) =>
  new Refusal(`The local backend doesn't answer "${operation}" yet.`, 501, { code: 'NOT_IMPLEMENTED' });
