import { useIntl } from 'react-intl';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { getCertaloStatus } from '@/domain/account/verificationStatus';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Alert } from '@/kit/core/Alert';
import { Button } from '@/kit/core/Button';
import { Link } from '@/kit/core/Link';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { useHasScreen } from '@/navigation/useHasScreen';
import { identityMessages as messages } from './identityVerification.messages';
import { OnfidoTerms } from './OnfidoTerms';
import { useCertaloVerification } from './useCertaloVerification';

const NAME = AccountScreenNames.CertaloVerified;

/** Lets people prove who they are with an official document. */
export function CertaloVerifyScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { verify, loading, isSubmitted, hasFailed } = useCertaloVerification();
  const goBack = useGoBack(isSubmitted);
  useScreenEvents(NAME);
  useAndroidBackButton(() => {
    goBack();
    return true;
  });

  return (
    <Screen name={NAME}>
      <TitledHeader title={formatMessage(messages.title)} goBack={goBack} />
      <ScreenContent gutter scrollable>
        <Text>{formatMessage(messages.certaloDescription)}</Text>
        <Link cx={styles.learnMore} onClick={() => navigateToHelpArticle(HelpArticleId.CertaloVerify)}>
          {formatMessage(messages.learnMore)}
        </Link>
        {isSubmitted ? <Text>{formatMessage(messages.postSubmitConfirmation)}</Text> : <OnfidoTerms />}
      </ScreenContent>
      {!isSubmitted && (
        <ScreenFooter gutter cx={styles.footer}>
          {hasFailed && <Alert variant="error">{formatMessage(messages.failedDocument)}</Alert>}
          <Button variant="primary" fullWidth loading={loading} onClick={() => verify()}>
            {formatMessage(messages.verify)}
          </Button>
        </ScreenFooter>
      )}
    </Screen>
  );
}

/** Whoever has begun the check sees next how far it is. */
function useGoBack(isSubmitted: boolean) {
  const { user } = useCurrentUser();
  const { navigateToAccountVerificationStatus } = useAccountVerificationNavigation();
  const hasStatusScreen = useHasScreen(AccountVerificationRoute.AccountVerificationStatus);
  const status = isSubmitted
    ? 'pending'
    : getCertaloStatus(user?.profile?.certaloVerificationStatus ?? undefined);

  return () => {
    LDAccountAnalyticsController.trackUserCertaloVerifiedElementClick(AccountSettingsScreenElement.Close);
    LDNavigation.goBack();
    if (status !== 'unverified' && hasStatusScreen) {
      navigateToAccountVerificationStatus({ verificationType: { type: 'certalo', status } });
    }
  };
}

const useStyles = makeStyles(({ spacing }) => ({
  learnMore: {
    marginVertical: 0,
    alignSelf: 'flex-start',
    paddingTop: spacing(1),
    paddingBottom: spacing(2),
    fontWeight: 'bold',
  },
  footer: { gap: spacing(2) },
}));
