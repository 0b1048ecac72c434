import { useIntl } from 'react-intl';
import { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { isConnectionError } from '@/data/errors/ErrorType';
import { usePresentError } from '@/frame/usePresentError';
import { VanityLinkType } from '@/graphql/generated/schema';
import { useAccountRegisterVanityUrlMutation } from '@/graphql/generated/vanity-url';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDInputCheckSuccess } from '@/kit/native/icons/LDInputCheckSuccess';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDInput } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useWebsiteUrl } from '@/state/environment';
import { BottomAttributionText } from './BottomAttributionText';
import { profileLinkMessages as messages, urlPrefixMessage } from './profileLink.messages';
import { useCheckVanityUrlAvailable } from './useCheckVanityUrlAvailable';

const { Save } = AccountSettingsScreenElement;

interface LDVanityUrlSetupProps {
  isSmallBusiness: boolean;
  /** Shows the link once it is registered. */
  refresh: () => Promise<unknown>;
}

export function LDVanityUrlSetup({ isSmallBusiness, refresh }: LDVanityUrlSetupProps) {
  const { formatMessage } = useIntl();
  const site = useWebsiteUrl().replace(/^https?:\/\//, '');
  const { vanityUrl, setVanityUrl, loading, error, results } = useCheckVanityUrlAvailable();
  const { refusal, refuse } = useRefusal(vanityUrl);
  const [registerVanityUrl] = useAccountRegisterVanityUrlMutation();
  const presentError = usePresentError();
  useLogOnce(() => LDAccountAnalyticsController.trackUserSetVanityUrlElementShow(Save));

  function changeText(text: string) {
    // Blanks between words become hyphens: no address has blanks.
    setVanityUrl(/\s$/.test(text) ? `${text.trimEnd()}-` : text);
  }

  function deriveError() {
    if (refusal) return refusal;
    if (!vanityUrl) return undefined;
    return error ?? (results === false ? formatMessage(messages.nameUnavailable) : undefined);
  }

  const { run: register, loading: isRegistering } = useSingleAction(async () => {
    const linkType = isSmallBusiness ? VanityLinkType.SmallBusiness : VanityLinkType.User;
    try {
      await registerVanityUrl({ variables: { url: vanityUrl, linkType } });
    } catch (failure) {
      // The name may well be good: it can be sent again.
      if (isConnectionError(failure)) presentError({ error: failure });
      else refuse(vanityUrl, formatMessage(messages.invalidInput));
      return;
    }
    LDAccountAnalyticsController.trackUserSetVanityUrlElementClick(Save);
    await refresh();
  });

  function submit() {
    if (!vanityUrl) return refuse(vanityUrl, formatMessage(messages.invalidInput));
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.confirmTitle),
        body: formatMessage(messages.confirmWarning),
        affirmText: formatMessage(commonActions.continue),
        rejectText: formatMessage(commonActions.cancel),
        onAffirm: register,
      }),
    );
  }

  const shownError = deriveError();
  return (
    <LDFlex direction="column" grow={1}>
      <LDFlex direction="column" grow={1}>
        <LDScrollView keyboardShouldPersistTaps="handled">
          <LDMargin direction="column" marginStep={4}>
            <LDStack direction="column" childSeparationStep={4}>
              <LDInput
                text={vanityUrl}
                textChangeHandler={changeText}
                prefixText={formatMessage(urlPrefixMessage, { site })}
                title={formatMessage(messages.inputTitle)}
                hint={formatMessage(messages.inputHint)}
                error={shownError}
                loading={loading}
                trailingIcon={results ? LDInputCheckSuccess : undefined}
                autoCapitalize="none"
                autoCorrect={false}
                baseTestID="vanity-url-screen"
              />
              <BottomAttributionText />
            </LDStack>
          </LDMargin>
        </LDScrollView>
      </LDFlex>
      <LDMargin direction="column" marginStep={4}>
        <LDButton
          title={formatMessage(messages.createButton)}
          buttonType={vanityUrl ? 'primary' : 'disabled'}
          disabled={loading || shownError !== undefined}
          loading={isRegistering}
          onClick={submit}
          baseTestID="vanity-url-screen.create"
        />
      </LDMargin>
    </LDFlex>
  );
}
