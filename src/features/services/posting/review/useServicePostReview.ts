import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent } from 'react';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import {
  LdCertaloStatus,
  ServicePostPurchaseReviewVariant,
  ServicePostSecurityFlag,
} from '@/graphql/generated/schema';
import { useGetServicePostPurchaseReviewQuery } from '@/graphql/generated/services';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { PostServicePurchaseScreenVariant } from '../ServicePostKeys';

const POLL_INTERVAL = 5000;

/** The terms of a post: what it costs, and what its poster has to do first. Asked anew each time. */
export function useServicePostReview(variant: PostServicePurchaseScreenVariant) {
  const { categoryId, location } = useFormikContext<ServicePostFormValues>().values;
  const { user } = useCurrentUser();
  const query = useGetServicePostPurchaseReviewQuery({
    variables: {
      input: {
        variant:
          variant === PostServicePurchaseScreenVariant.Repost
            ? ServicePostPurchaseReviewVariant.Repost
            : ServicePostPurchaseReviewVariant.Post,
        categoryId,
        zipcode: location,
      },
    },
    fetchPolicy: 'network-only',
  });
  const review = query.data?.servicePostPurchaseReview ?? undefined;
  const securityFlag = review?.securityFlag ?? undefined;
  const refetch = () => query.refetch().catch(() => undefined);

  const askAgain = useEffectEvent(refetch);
  const hasFlag = securityFlag !== undefined;
  // Right after the photos are handed in the flag may still ask for them.
  const isBeingChecked =
    securityFlag === ServicePostSecurityFlag.CertaloPending ||
    (hasFlag && user?.profile?.certaloVerificationStatus === LdCertaloStatus.CertaloPending);
  useEffect(() => {
    if (!isBeingChecked) return;
    const timer = setInterval(() => askAgain(), POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [isBeingChecked]);
  // The terms are loaded anew when people come back: they may have proved who they are.
  useOnFocus(() => {
    if (hasFlag) refetch();
  });

  return { review, securityFlag, loading: query.loading, error: query.error, refetch };
}

export type ServicePostReview = NonNullable<ReturnType<typeof useServicePostReview>['review']>;
