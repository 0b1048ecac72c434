import type { LDException } from './LDException';
import type { ServerError } from './serverError';

/** An exception as the server would have sent it. */
export function toServerError({
  title,
  message,
  code,
  httpStatusCode,
  challengeId,
  icon,
  dismissible,
  actions = [],
}: LDException): ServerError {
  return {
    code: httpStatusCode,
    challengeId,
    challenge_id: challengeId,
    error: {
      title,
      description: message,
      error_code: code,
      challengeId,
      context: {
        title,
        message,
        icon,
        dismissible,
        actions: actions.map(({ label, actionPath, icon }) => ({ label, action_path: actionPath, icon })),
      },
    },
  };
}
