import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { sendOrAsk } from '@/data/sendOrAsk';
import { useStorePurchase } from '@/domain/purchase/useStorePurchase';
import {
  GetMyJobsDocument,
  useEvaluateJobPostQuery,
  usePurchaseJobPostMutation,
} from '@/graphql/generated/jobs';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { forgetForm } from '@/state/slices/unfinishedForms';
import { useAppDispatch } from '@/state/store';
import { createJobPost, JOB_FORM } from '../JobPost';
import { useProvidePostJobContext } from '../PostJobProvider';
import { useJobPostingNavigation } from '../useJobPostingNavigation';
import { usePostJobAnalytics } from '../usePostJobAnalytics';

/** The price of a job post, and the way to pay it: once, however often somebody presses or something fails. */
export function usePostJobPurchaseScreenState() {
  const client = useApolloClient();
  const { jobPost, saveJobPost } = useProvidePostJobContext();
  const { navigateToPostJobSuccess } = useJobPostingNavigation();
  const { trackConfirmJobPurchaseEvent, trackJobPostFlowCompleted } = usePostJobAnalytics();
  const { buy } = useStorePurchase();
  const { startLoading, stopLoading } = useLoadingState();
  const [post] = usePurchaseJobPostMutation();
  const dispatch = useAppDispatch();
  const [agreementChecked, setAgreementChecked] = useState(false);
  const [showAgreementError, setShowAgreementError] = useState(false);

  const { id: jobId, analyticsId } = jobPost;
  const evaluation = useEvaluateJobPostQuery({
    variables: { jobId },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !jobPost.title,
  });
  const evaluateData = evaluation.data?.evaluateJobPost ?? undefined;

  const { run: handlePurchaseJob, loading: createJobLoading } = useSingleAction(async () => {
    trackConfirmJobPurchaseEvent();
    if (!agreementChecked) {
      setShowAgreementError(true);
      return;
    }
    const sku = evaluateData?.sku;
    if (sku && !(await buy({ sku, postId: jobId }))) return;
    // Posts that cost nothing can't be called back, either: nobody may leave and think that nothing was posted.
    startLoading();
    const send = () => post({ variables: { jobId, analyticsId } });
    try {
      // Posted once, however often it's asked for: whoever has just paid needn't hear of an answer that got lost.
      await sendOrAsk(send, send);
    } catch (error) {
      stopLoading();
      LDCommonNavs.presentError({ error });
      return;
    }
    stopLoading();
    trackJobPostFlowCompleted({
      title: jobPost.title,
      jobId,
      companyName: jobPost.employer,
      category: jobPost.category,
      postCode: jobPost.postCode,
      expirationDate: evaluateData?.expirationDate ?? '',
    });
    client.refetchQueries({ include: [GetMyJobsDocument] }).catch(() => undefined);
    navigateToPostJobSuccess();
    dispatch(forgetForm(JOB_FORM));
    // The form is emptied for the next job: a browser's "Back" shows it again.
    saveJobPost(createJobPost());
  });

  return {
    jobPost,
    evaluateData,
    evaluationError: evaluation.error,
    retryEvaluation: () => evaluation.refetch(),
    isEvaluateLoading: evaluation.loading,
    /** Buying has to wait for the price. */
    readyForPurchase: !evaluation.loading && Boolean(evaluateData?.priceToDisplay),
    agreementChecked,
    showAgreementError,
    createJobLoading,
    handlePurchaseJob: () => handlePurchaseJob(),
    handleAgreementChecked: (isChecked: boolean) => {
      setAgreementChecked(isChecked);
      setShowAgreementError(false);
    },
  };
}
