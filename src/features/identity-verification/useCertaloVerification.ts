import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { usePresentError } from '@/frame/usePresentError';
import {
  CERTALO_APPLICATION_QUERY,
  useSubmitCertaloVerificationMutation,
} from '@/graphql/generated/identity';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { identityCheck } from '@/platform/services/identityCheck';
import { identityMessages as messages } from './identityVerification.messages';
import { useLogCertaloError } from './useLogCertaloError';

const codesOfLeaving: readonly unknown[] = ['USER_LEFT_ACTIVITY', 'userExit'];

const isApiError = (error: unknown): error is { code: string } => typeof Object(error).code === 'string';

/** Takes the photos and hands them in. Photos that didn't arrive are sent again without being taken again. */
export function useCertaloVerification() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { refetchUser } = useCurrentUser();
  const { challengeId } = useRouteParams<{ challengeId: string }>();
  const [submit] = useSubmitCertaloVerificationMutation();
  const logCertaloError = useLogCertaloError();
  const [unsentApplicant, setUnsentApplicant] = useState<string>();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const presentError = usePresentError();

  async function takePhotos() {
    // The token opens the applicant's record at the service: it is kept nowhere.
    const { data } = await client.query({ query: CERTALO_APPLICATION_QUERY, fetchPolicy: 'no-cache' });
    const { applicantId, sdkToken } = data?.certaloApplication ?? {};
    if (!applicantId || !sdkToken) {
      throw new Error('applicantId and sdkToken are required to start Onfido');
    }
    await identityCheck.start({
      sdkToken,
      flowSteps: {
        welcome: true,
        captureFace: { type: 'photo' },
        captureDocument: { docType: 'DRIVING_LICENCE', countryCode: 'USA' },
      },
      theme: 'AUTOMATIC',
      disableNFC: true,
    });
    return applicantId;
  }

  async function submitCertaloVerification(token: string) {
    try {
      await submit({ variables: { token, scanService: 'onfido', userAcceptedToS: true, challengeId } });
    } catch (error) {
      setUnsentApplicant(token);
      return presentError({ error });
    }
    setUnsentApplicant(undefined);
    setIsSubmitted(true);
    confirmCertalo();
    refetchUser(AccountRefreshSource.CERTALO);
  }

  const confirmCertalo = () =>
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.submittedTitle),
        body: formatMessage(messages.submittedBody),
        affirmText: formatMessage(commonActions.gotIt),
      }),
    );

  const { run: verify, loading } = useSingleAction(async () => {
    try {
      await submitCertaloVerification(unsentApplicant ?? (await takePhotos()));
    } catch (error) {
      if (isApiError(error) && codesOfLeaving.includes(error.code)) return;
      logCertaloError(error);
      presentError({ error });
    }
  });

  return { verify, loading, isSubmitted, hasFailed: unsentApplicant !== undefined };
}
