import { ErrorLink } from '@apollo/client/link/error';
import { from, switchMap } from 'rxjs';
import { selectAuthTokens, selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { AUTH_ERROR_CODE } from '../errors/errorCodes';
import { GraphGQLErrorParser } from '../errors/GraphGQLErrorParser';
import { UnfinishedChallengeError } from '../errors/UnfinishedChallengeError';
import { createQuestions } from './createQuestions';
import type { OpenRequestScreen } from './openRequestScreen';

interface Challenge {
  challengeContext: string;
  challengeId: string;
}

/** How a screen was left. Of several words of one screen only the first counts. */
type Outcome = 'passed' | 'aborted' | 'emailSent';

type Launch = (openScreen: OpenRequestScreen, challenge: Challenge) => Promise<Outcome>;

const launchers = new Map<string | undefined, Launch>([
  [
    AUTH_ERROR_CODE.MFA_REQUIRED,
    (openScreen, challenge) =>
      new Promise((resolve, reject) => {
        const onOTPFlowAborted = () => resolve('aborted');
        openScreen(
          'InlineChallengeStack',
          { ...challenge, onOTPFlowCompleted: () => resolve('passed'), onOTPFlowAborted },
          onOTPFlowAborted,
        ).catch(reject);
      }),
  ],
  [
    AUTH_ERROR_CODE.EMAIL_VERIFICATION_REQUIRED,
    (openScreen, challenge) =>
      new Promise((resolve, reject) => {
        const onFlowAborted = () => resolve('aborted');
        openScreen(
          'ConfirmCurrentEmailLanding',
          { ...challenge, onEmailSent: () => resolve('emailSent'), onFlowAborted },
          onFlowAborted,
        ).catch(reject);
      }),
  ],
]);

const wantsToTryAgain = (openScreen: OpenRequestScreen) =>
  new Promise<boolean>((resolve, reject) => {
    const onReject = () => resolve(false);
    openScreen('InlineChallengeTryAgainDialog', { onAffirm: () => resolve(true), onReject }, onReject).catch(
      reject,
    );
  });

/** The closing screen has to be gone before the question appears. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 300));

/** The Django token identifies the session: it stays when other tokens are renewed. */
const getSession = () => selectAuthTokens(store.getState()).djangoToken;

async function passChallenge(
  launch: () => Promise<Outcome>,
  openScreen: OpenRequestScreen,
  isOver: () => boolean,
) {
  // Whoever is signed out by now can't prove anything, and the request isn't the next user's.
  while (!isOver()) {
    const outcome = await launch();
    if (outcome === 'emailSent') throw new UnfinishedChallengeError('emailSent');
    if (outcome === 'passed' && !isOver()) return;
    await pause();
    if (isOver() || !(await wantsToTryAgain(openScreen))) break;
  }
  throw new UnfinishedChallengeError('declined');
}

/** Lets a signed-in user prove who they are, with a code or through their e-mail, and repeats the request after a code. */
export function createAuthenticatedInlineChallengeLink(openScreen: OpenRequestScreen) {
  const askInTurn = createQuestions();

  return new ErrorLink(({ error, operation, forward }) => {
    const { code, challengeId = '' } = GraphGQLErrorParser(error);
    const launch = launchers.get(code);
    if (!launch || !selectHasAuthTokens(store.getState())) return undefined;

    const challenge = { challengeContext: operation.operationName ?? '', challengeId };
    const session = getSession();
    const passed = askInTurn(operation, () =>
      passChallenge(
        () => launch(openScreen, challenge),
        openScreen,
        () => getSession() !== session,
      ),
    );
    return from(passed).pipe(switchMap(() => forward(operation)));
  });
}
