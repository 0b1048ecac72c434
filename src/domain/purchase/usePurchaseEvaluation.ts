import { useState } from 'react';
import {
  type EvaluatePurchasePostQuery,
  useEvaluatePurchasePostQuery,
} from '@/graphql/generated/paid-posting';
import { useListingDraft } from '../selling/draft/ListingDraftContext';
import { useListingFlowState } from '../selling/draft/ListingFlowStateContext';
import { usePaywallProvider } from './PaywallProvider';

type Evaluation = EvaluatePurchasePostQuery['evaluatePurchasePost'];

/** Post fee of the draft. The answer stays while only the place of the item changes. */
export function usePurchaseEvaluation() {
  const { categoryId = '', listingId, location } = useListingDraft().draft;
  const { isPostComplete } = useListingFlowState().flowState;
  const { setPaywallUIVersion, setPaywallIcon } = usePaywallProvider();
  const [latest, setLatest] = useState<{ categoryId: string; evaluation: Evaluation }>();

  const keep = ({ evaluatePurchasePost: evaluation }: EvaluatePurchasePostQuery) => {
    setLatest({ categoryId, evaluation });
    setPaywallUIVersion(evaluation?.paywallUIVersions);
    setPaywallIcon(evaluation?.overview?.icon);
  };
  const { loading, refetch } = useEvaluatePurchasePostQuery({
    variables: { categoryId, listingId, zipcode: location.zipcode, summary: isPostComplete ?? false },
    fetchPolicy: 'network-only',
    skip: !categoryId,
    onCompleted: keep,
  });

  return {
    evaluation: latest?.categoryId === categoryId ? latest.evaluation : undefined,
    loading,
    /** Failed evaluations are dropped: the earlier answer stays. */
    async reevaluate() {
      const { data } = await refetch().catch(() => ({ data: undefined }));
      if (data) keep(data);
    },
  };
}
