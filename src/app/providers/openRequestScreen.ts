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

/** Rejects if the screen isn't there afterwards: the request that needs it would wait for ever. */
export const openRequestScreen: OpenRequestScreen = (screen, params) =>
  new Promise((resolve, reject) => {
    const route: string = routes[screen];
    LDNavigation.performWhenAvailable(async () => {
      await LDNavigation.navigateToRoute(route, params);
      // A flow opens at its first screen, whose name begins with the flow's.
      if (navigationRef.getCurrentRoute()?.name.startsWith(route)) resolve();
      else reject(new Error(`The screen ${route} couldn't be opened.`));
    });
  });
