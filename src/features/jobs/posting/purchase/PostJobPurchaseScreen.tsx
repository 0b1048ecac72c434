import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { ProgressBar } from '@/kit/core/ProgressBar';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { JobPostingRoute } from '@/navigation/routes/jobs';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useJobPostingNavigation } from '../useJobPostingNavigation';
import { PurchaseSummary } from './PurchaseSummary';
import { postJobPurchaseMessages as messages } from './purchase.messages';
import { usePostJobPurchaseScreenState } from './usePostJobPurchaseScreenState';

const TEST_ID = 'PostJobPurchaseScreen';

/** Says what posting a job costs, and sells it. */
export function PostJobPurchaseScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack, replace } = useStackNavigation();
  const { leaveFlow } = useJobPostingNavigation();
  const state = usePostJobPurchaseScreenState();
  const { jobPost, evaluateData, evaluationError, isEvaluateLoading, readyForPurchase } = state;
  useScreenEvents(JobPostingRoute.PostJobPurchase);

  // Reloading the page can lead here without a job.
  const [isEmpty] = useState(!jobPost.title);
  const writeFirst = useEffectEvent(() => replace(JobPostingRoute.PostJobOverview));
  useEffect(() => {
    if (isEmpty) writeFirst();
  }, [isEmpty]);

  return (
    <Screen name={JobPostingRoute.PostJobPurchase} testId={TEST_ID}>
      <TitledHeader
        title={isEvaluateLoading ? undefined : formatMessage(messages.formTitle)}
        rightAction={<CloseButton onClick={leaveFlow} testId={`${TEST_ID}.cancelButton`} />}
        testId={`${TEST_ID}.header`}
        goBack={goBack}
        BackButtonProps={{ testId: `${TEST_ID}.backButton` }}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        {evaluationError && !isEvaluateLoading && (
          <ErrorState
            error={evaluationError}
            actions={[
              { label: formatMessage(messages.tryAgain), isRetry: true, onPress: state.retryEvaluation },
            ]}
          />
        )}
        {readyForPurchase && evaluateData && (
          <PurchaseSummary
            jobPost={jobPost}
            expirationDate={evaluateData.expirationDate}
            price={evaluateData.priceToDisplay ?? ''}
            agreementChecked={state.agreementChecked}
            showAgreementError={state.showAgreementError}
            onAgreementChecked={state.handleAgreementChecked}
            testId={TEST_ID}
          />
        )}
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer}>
        <ProgressBar value={readyForPurchase ? 100 : 0} />
        <Button
          variant="primary"
          size="large"
          disabled={!readyForPurchase || state.createJobLoading}
          loading={isEvaluateLoading}
          isFinal
          onClick={state.handlePurchaseJob}
          testId={`${TEST_ID}.purchaseButton`}
        >
          {formatMessage(messages.purchaseButtonTitle)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingVertical: spacing(2) },
  footer: { gap: spacing(2) },
}));
