import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/config/texts/translate';
import { readExplanation } from '@/data/errors/ExplainedError';
import { errorMessages } from '@/data/errors/errors.messages';
import { transformApolloError } from '@/data/errors/GraphGQLErrorParser';
import { isUnauthorized } from '@/data/errors/refusals';
import { UnfinishedChallengeError } from '@/data/errors/UnfinishedChallengeError';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { isOpen } from '@/navigation/isOpen';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { store } from '@/state/store';

type ErrorInformation = Parameters<typeof LDCommonNavs.presentError>[0];

const getUserId = () => selectSessionUserId(store.getState());

/**
 * The error dialog for what this screen has sent: the answer may come late. Over something that was opened meanwhile it
 * waits until people are back, and those who leave the screen or have left it read a toast that is in nobody's way.
 */
export function usePresentError() {
  const openOnTop = useOpenOnTop();
  const hasLeft = useHasLeft();
  const { showToast } = useProvideToast();
  const waiting = useRef<{ information: ErrorInformation; userId?: string }>(undefined);

  const tell = ({ error, ldException }: ErrorInformation) => {
    // Who has given up a challenge or the session knows why nothing came of it.
    if (error instanceof UnfinishedChallengeError || isUnauthorized(error)) return;
    const { title, message } = { ...transformApolloError(error), ...readExplanation(error), ...ldException };
    showToast({ title: message || title || translate(errorMessages.title) });
  };
  const tellWaiting = useEffectEvent(() => {
    // A log-out leaves all screens at once, and whoever comes next has sent nothing.
    const missed = waiting.current;
    if (missed && missed.userId === getUserId() && hasLeft()) tell(missed.information);
  });
  useEffect(() => () => tellWaiting(), []);

  return (information: ErrorInformation) => {
    if (hasLeft()) return tell(information);
    waiting.current = { information, userId: getUserId() };
    const present = () => {
      waiting.current = undefined;
      LDCommonNavs.presentError(information);
    };
    // Whoever reads an error already isn't shown another one after it: the newer takes its place.
    return LDNavigation.performWhenAvailable(() =>
      isOpen(LDNavigableRoute.ErrorDialog) ? present() : openOnTop(present),
    );
  };
}
