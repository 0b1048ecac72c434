import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { identityMessages } from '@/domain/account/identity.messages';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { IllustratedPage } from '@/frame/IllustratedPage';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { phoneMask } from '@/kit/core/form/masks';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDTwoFactorLock } from '@/kit/native/icons/LDTwoFactorLock';
import { LDButton } from '@/kit/native/LDButton';
import { LDMaskedInput } from '@/kit/native/LDMaskedInput';
import { LDSVG } from '@/kit/native/LDSVG';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { accountCodesMessages as messages } from './accountCodes.messages';
import { useChallengeParams } from './useChallengeParams';
import { useEmailedCode } from './useEmailedCode';

const screen = AuthScreen.PhoneVerifyThroughEmail;
const { Back, SendCode, LearnMore } = AuthScreenElement;
const { trackOTPUiEventShow, trackOTPUiEventClick } = LdAnalyticsAuthShared;

/** Asks for the phone number of the account, in place of the phone itself, and has a code e-mailed. */
export function AccountPhontNumberScreen() {
  const challenge = useChallengeParams();
  return challenge && <AccountPhoneNumber {...challenge} />;
}

function AccountPhoneNumber(challenge: AccountChallenge) {
  const { context } = challenge;
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { phoneNumber, changePhoneNumber, error, canSend, isSending, send } = useEmailedCode(challenge);

  useLogOnce(() => {
    trackOTPUiEventShow(screen, Back, context);
    trackOTPUiEventShow(screen, SendCode, context);
  });

  function learnMore() {
    trackOTPUiEventClick(screen, LearnMore, context);
    navigateToHelpArticle(HelpArticleId.VerifyPhoneWhatsThis);
  }

  return (
    <IllustratedPage
      screenName={screen}
      title={formatMessage(identityMessages.verifyYourAccount)}
      leftItem={getLDNavigationBackButton(() => trackOTPUiEventClick(screen, Back, context))}
      illustration={<LDSVG localSVG={LDTwoFactorLock} tint="primary" />}
      header={formatMessage(messages.phoneNumberHeader)}
      text={
        <Text variant="inherit">
          {`${formatMessage(messages.phoneNumberBody)} `}
          <Link variant="inherit" onClick={learnMore}>
            {formatMessage(commonActions.learnMore)}
          </Link>
        </Text>
      }
      footer={
        <LDButton
          title={formatMessage(messages.emailCode)}
          buttonType={canSend ? 'primary' : 'disabled'}
          disabled={!canSend}
          loading={isSending}
          onClick={send}
        />
      }
    >
      <Box cx={styles.field}>
        <LDMaskedInput
          mask={phoneMask}
          title={formatMessage(messages.mobileNumber)}
          hint={formatMessage(messages.phoneHint)}
          text={phoneNumber}
          textChangeHandler={changePhoneNumber}
          error={error}
          keyboardType="number-pad"
          autoComplete="tel"
          returnKeyType="done"
        />
      </Box>
    </IllustratedPage>
  );
}

const useStyles = makeStyles(() => ({ field: { alignSelf: 'stretch' } }));
