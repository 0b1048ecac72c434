import { isBackKeyTaken } from '@/kit/core/hooks/useCloseOnBackKey';
import { navigationRef } from '@/navigation/navigationRef';
import { back } from '@/platform/screen/back';
import { pressBack } from '@/platform/screen/back.web';

/** To be called before anything is drawn: the handler added last is asked first. */
export function answerBackKey() {
  back.addHandler(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });

  // Browsers' own Back would move the page below an open sheet, dialog or spinner. They let it be held up only once
  // after each press in the page, so that nobody is locked in.
  const history = globalThis.navigation;
  history?.addEventListener('navigate', (event) => {
    const { navigationType, userInitiated, cancelable, destination } = event;
    const isBack = navigationType === 'traverse' && destination.index < (history.currentEntry?.index ?? 0);
    if (!isBack || !userInitiated || !cancelable || !isBackKeyTaken()) return;
    event.preventDefault();
    // Chrome counts a second step back from the page that the held-up one aimed at, until it has noticed. So ours
    // comes a turn later.
    setTimeout(pressBack);
  });
}
