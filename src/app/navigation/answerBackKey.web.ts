import { navigationRef } from '@/navigation/navigationRef';
import { back } from '@/platform/back';

/** To be called before any screen is drawn: the handler added last is asked first. */
export function answerBackKey() {
  back.addHandler(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });
}
