/**
 * - `unsolved`: the user left the captcha.
 * - `declined`: the user doesn't want to prove who they are.
 * - `emailSent`: the user confirms through the e-mail that they have just been sent.
 *
 * Nothing is wrong in any of these cases: show no error.
 */
type Reason = 'unsolved' | 'declined' | 'emailSent';

/** The server wanted a proof before it serves a request, and the request ended without one. */
export class UnfinishedChallengeError extends Error {
  override name = 'UnfinishedChallengeError';
  readonly reason: Reason;
  constructor(reason: Reason) {
    super(`The request ended without the proof that the server asked for (${reason})`);
    this.reason = reason;
  }
}
