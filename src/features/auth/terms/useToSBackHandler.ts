import { useIntl } from 'react-intl';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { back } from '@/platform/screen/back';
import { acceptTermsMessages as messages } from './acceptTerms.messages';

/** The back key doesn't leave the terms. It warns, and pressed once more it closes the app: the dialog takes it as a no. */
export function useToSBackHandler() {
  const { formatMessage } = useIntl();

  useAndroidBackButton(() => {
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.mustAcceptTitle),
        body: formatMessage(messages.mustAcceptBody),
        affirmText: formatMessage(commonActions.ok),
        ...(back.exitApp && { rejectText: formatMessage(messages.exitApp), onReject: back.exitApp }),
      }),
    );
    return true;
  });
}
