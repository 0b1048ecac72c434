import { ErrorLink } from '@apollo/client/link/error';
import { from, switchMap } from 'rxjs';
import { selectHasAuthTokens } from '@/state/slices/auth';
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

async function passChallenge(launch: Launch, openScreen: OpenRequestScreen, challenge: Challenge) {
  for (;;) {
    const outcome = await launch(openScreen, challenge);
    if (outcome === 'passed') return;
    if (outcome === 'emailSent') throw new UnfinishedChallengeError('emailSent');
    await pause();
    if (!(await wantsToTryAgain(openScreen))) throw new UnfinishedChallengeError('declined');
  }
}

/** Lets a signed-in user prove who they are, with a code or through their e-mail, and repeats the request after a code. */
export function createAuthenticatedInlineChallengeLink(openScreen: OpenRequestScreen) {
  const askInTurn = createQuestions();

  return new ErrorLink(({ error, operation, forward }) => {
    const { code, challengeId = '' } = GraphGQLErrorParser(error);
    const launch = launchers.get(code);
    if (!launch || !selectHasAuthTokens(store.getState())) return undefined;

    const challenge = { challengeContext: operation.operationName ?? '', challengeId };
    const passed = askInTurn(operation, () => passChallenge(launch, openScreen, challenge));
    return from(passed).pipe(switchMap(() => forward(operation)));
  });
}
