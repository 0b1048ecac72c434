import { Refusal } from '../errors';
import { html } from '../pages/html';
import { page } from '../pages/page';
import { reportFault } from '../reportFault';
import { ConnectionLost } from './nodeServer';
import { json, text } from './respond';

/** Refusals by a plain route read like those of the GraphQL endpoint, or as a page. Faults tell the caller nothing. */
export function answerFailure(error: unknown, asPage = false): Response {
  if (error instanceof ConnectionLost) throw error;
  if (error instanceof SyntaxError) return text("This request can't be read.", 400);
  if (error instanceof Refusal) {
    const { message, status } = error;
    return asPage
      ? page("This didn't work", html`<p>${message}</p>`, status)
      : json({ errors: [error] }, status);
  }
  reportFault(error);
  return text('Something went wrong.', 500);
}
