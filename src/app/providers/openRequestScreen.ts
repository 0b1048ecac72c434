import type { OpenRequestScreen, RequestScreens } from '@/data/links/openRequestScreen';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { ConfirmCurrentEmailRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

const routes: Record<keyof RequestScreens, string> = {
  Captcha: LDNavigableRoute.Captcha,
  InlineChallengeStack: LDNavigableRoute.InlineChallengeStack,
  ConfirmCurrentEmailLanding: ConfirmCurrentEmailRoute.ConfirmCurrentEmailLanding,
  InlineChallengeTryAgainDialog: LDNavigableRoute.InlineChallengeTryAgainDialog,
  JwtTokenRefreshFailed: LDNavigableRoute.JwtTokenRefreshFailed,
};

/** A dialog hands over its answer when it is gone and the router is free. */
const LAST_WORD = 1000;

function whenTopScreenIsGone(onGone: () => void) {
  const key = navigationRef.getRootState()?.routes.at(-1)?.key;
  const stop = navigationRef.addListener('state', () => {
    if (navigationRef.getRootState()?.routes.some((route) => route.key === key)) return;
    stop();
    setTimeout(onGone, LAST_WORD);
  });
}

/** Rejects if the screen isn't there afterwards: the request that needs it would wait for ever. */
export const openRequestScreen: OpenRequestScreen = (screen, params, onGone) =>
  new Promise((resolve, reject) => {
    const route: string = routes[screen];
    LDNavigation.performWhenAvailable(async () => {
      await LDNavigation.navigateToRoute(route, params);
      // A flow opens at its first screen, whose name begins with the flow's.
      if (navigationRef.getCurrentRoute()?.name.startsWith(route)) {
        if (onGone) whenTopScreenIsGone(onGone);
        resolve();
      } else reject(new Error(`The screen ${route} couldn't be opened.`));
    });
  });
