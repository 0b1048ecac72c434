import { useIntl } from 'react-intl';
import type { RequestScreens } from '@/data/links/openRequestScreen';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';
import { inlineChallengeMessages as messages } from './inlineChallenge.messages';
import type { useChallengeAction } from './useChallengeAction';

/** For people whom no code can reach: a captcha, then the website's form. The challenge stays open below it. */
export function useAccountRecovery(run: ReturnType<typeof useChallengeAction>['run']) {
  const { formatMessage } = useIntl();
  const { validateCaptcha, hasLeft } = useInlineChallengeCoordination();
  const { AccountRecovery } = useSettingsWebViewLinks();

  const openForm = (captchaToken: string) =>
    run(async () => {
      const isValid = await validateCaptcha(captchaToken);
      if (hasLeft()) return;
      if (!isValid) return LDCommonNavs.presentError({});
      LDNavigation.performWhenAvailable(() =>
        LDCommonNavs.presentWebView(AccountRecovery, formatMessage(messages.helpCenter)),
      );
    });

  return () => {
    const params: RequestScreens['Captcha'] = {
      operationName: 'accountRecovery',
      onSuccess: ({ captchaToken }) => openForm(captchaToken),
      onFailure: () => undefined,
    };
    LDNavigation.navigateToRoute(LDNavigableRoute.Captcha, params);
  };
}
