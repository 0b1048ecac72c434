import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { LDScreen } from '@/frame/LDScreen';
import { useAcceptTermsOfServiceMutation, useGetTermsOfServiceQuery } from '@/graphql/generated/terms';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { LDAcceptTermsDocumentIcon } from '@/kit/native/icons/LDAcceptTermsDocumentIcon';
import { LDButton } from '@/kit/native/LDButton';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { acceptTermsMessages as messages } from './acceptTerms.messages';
import { TermsText } from './TermsText';
import { useToSBackHandler } from './useToSBackHandler';

/** Covers the app until the terms in force are accepted. */
export function AcceptTermsScreen() {
  const { formatMessage } = useIntl();
  const { refetchUser } = useCurrentUser();
  const { data, loading, error, refetch } = useGetTermsOfServiceQuery({ notifyOnNetworkStatusChange: true });
  const [acceptTerms] = useAcceptTermsOfServiceMutation();
  const close = useCloseScreen({ wholeFlow: true });
  const { activationDateGlobal, terms } = data?.termsOfService ?? {};
  useToSBackHandler();

  /** After a failure the app can be used; the screen returns with the next news of the account. */
  const { run: accept, loading: isAccepting } = useSingleAction(async () => {
    try {
      await acceptTerms();
      await refetchUser(AccountRefreshSource.ACCOUNT);
    } catch (failure) {
      LdAnalyticsDebug.logError(failure, 'Accepting the terms');
    }
    close();
  });

  return (
    <LDScreen screenName="AcceptTermsScreen">
      <LDFlex direction="column" grow={1}>
        <LDScrollView>
          <LDMargin direction="column" marginStep={4}>
            <LDStack direction="column" childSeparationStep={3}>
              <LDFlex axisDistribution="center">
                <LDSVG localSVG={LDAcceptTermsDocumentIcon} />
              </LDFlex>
              <Text component="h1" variant="h5">
                {formatMessage(messages.title)}
              </Text>
              <LDText color="secondary">
                {LDDateFormatter.formatToMonthDayAndYear(activationDateGlobal)}
              </LDText>
              <LDText>{formatMessage(messages.subtitle)}</LDText>
              {error && (
                <LDCommonErrorState
                  error={error}
                  buttonHandler={() => refetch()}
                  baseTestID="accept-terms-screen.error-state"
                />
              )}
              {loading ? <Spinner size={SPINNER_SIZE_LARGE} /> : <TermsText terms={terms ?? ''} />}
            </LDStack>
          </LDMargin>
        </LDScrollView>
      </LDFlex>
      <LDMargin direction="column" marginStep={4}>
        <LDStack direction="column" childSeparationStep={3}>
          <LDButton
            title={formatMessage(commonActions.accept)}
            disabled={isAccepting}
            loading={isAccepting}
            onClick={accept}
            baseTestID="accept-terms-screen.accept"
          />
          <LDText
            textType="tertiaryBody2"
            textAlign="center"
            baseTestID="accept-terms-screen.terms-attribution-text"
          >
            {formatMessage(messages.attribution)}
          </LDText>
        </LDStack>
      </LDMargin>
    </LDScreen>
  );
}
