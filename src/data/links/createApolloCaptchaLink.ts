import { ErrorLink } from '@apollo/client/link/error';
import { from, switchMap } from 'rxjs';
import { HEADER_CAPTCHA_SESSION_ID, HEADER_CAPTCHA_TOKEN } from '@/config/headers/names';
import { CAPTCHA_REQUIRED } from '../errors/errorCodes';
import { GraphGQLErrorParser } from '../errors/GraphGQLErrorParser';
import { UnfinishedChallengeError } from '../errors/UnfinishedChallengeError';
import { createQuestions } from './createQuestions';
import type { CaptchaSolution, OpenRequestScreen } from './openRequestScreen';
import { overlayHeaders } from './overlayHeaders';

/** Lets the user solve a captcha that the server asks for, and sends the request again with the solution. */
export function createApolloCaptchaLink(openScreen: OpenRequestScreen) {
  const askInTurn = createQuestions();

  const solveCaptcha = (operationName: string, challengeId?: string) =>
    new Promise<CaptchaSolution>((resolve, reject) => {
      const onFailure = () => reject(new UnfinishedChallengeError('unsolved'));
      openScreen('Captcha', { operationName, challengeId, onSuccess: resolve, onFailure }, onFailure).catch(
        reject,
      );
    });

  return new ErrorLink(({ error, operation, forward }) => {
    const { code, challengeId } = GraphGQLErrorParser(error);
    if (code !== CAPTCHA_REQUIRED) return undefined;
    const solved = askInTurn(operation, () => solveCaptcha(operation.operationName ?? '', challengeId));
    return from(solved).pipe(
      switchMap(({ captchaToken, sessionId }) => {
        const solution = {
          [HEADER_CAPTCHA_TOKEN]: captchaToken,
          [HEADER_CAPTCHA_SESSION_ID]: sessionId,
        };
        operation.setContext(({ headers }) => ({ headers: overlayHeaders(headers, solution) }));
        return forward(operation);
      }),
    );
  });
}
