import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { getLdSessionId } from '@/config/analyticsSession';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useAction } from '@/frame/useAction';
import { usePostServiceListingMutation, useRepostServiceListingMutation } from '@/graphql/generated/services';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { ServicesPostElementNames } from '../entry/servicePostNames';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { useServicePostingNavigation } from '../entry/useServicePostingNavigation';
import { refuseServiceErrors } from '../form/refuseServiceErrors';
import { transformPostServiceForm } from '../form/transformPostServiceForm';
import { usePostServiceContext } from '../PostServiceContext';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { PostServicePurchaseScreenVariant, PostServiceSuccessScreenVariant } from '../ServicePostKeys';
import { postServicePurchaseMessages as messages } from './review.messages';
import type { ServicePostReview } from './useServicePostReview';

/** The server knows the price itself; no method of payment is ever sent. */
const paymentDetailsOf = ({ purchaseConfirmation }: ServicePostReview) => {
  const { value, currency } = purchaseConfirmation?.paymentBreakdown?.total ?? {};
  return { paymentAmount: { value: value ?? 0, currency: currency ?? '' }, paymentMethodId: '' };
};

/** Posts the service of the form, or posts it again, and tells how it went. */
export function useConfirmService(variant: PostServicePurchaseScreenVariant) {
  const { formatMessage } = useIntl();
  const { values } = useFormikContext<ServicePostFormValues>();
  const { completePhoto } = usePostServiceContext();
  const { refetchUser } = useCurrentUser();
  const { navigateToPostServiceSuccess } = useServicePostingNavigation();
  const openOnTop = useOpenOnTop();
  const { startLoading, stopLoading } = useLoadingState();
  const analytics = useServicePostingAnalytics();
  const [create] = usePostServiceListingMutation();
  const [repost] = useRepostServiceListingMutation();

  async function createListing(review: ServicePostReview) {
    // The form takes the earlier photo back, and says so.
    const complete = await completePhoto(values).catch(() => undefined);
    if (!complete) return;
    const input = {
      formValues: transformPostServiceForm(complete),
      analyticsId: getLdSessionId(),
      paymentDetails: paymentDetailsOf(review),
    };
    const { data } = await create({ variables: { input } });
    const { service, errors } = data.createServiceListing;
    refuseServiceErrors(errors, formatMessage(messages.errorTitle));
    analytics.trackServicePostFlowCompleted({ ...service });
    refetchUser(AccountRefreshSource.SERVICE_POST_CREATION);
    openOnTop(() => navigateToPostServiceSuccess({ variant: PostServiceSuccessScreenVariant.Post }));
  }

  async function repostListing(review: ServicePostReview) {
    const input = {
      servicePostId: values.id ?? '',
      analyticsId: getLdSessionId(),
      paymentDetails: paymentDetailsOf(review),
    };
    const { data } = await repost({ variables: { input } });
    analytics.trackServiceRepostFlowCompleted({ ...data.repostServiceListing.service });
    refetchUser(AccountRefreshSource.SERVICE_POST_CREATION);
    openOnTop(() => navigateToPostServiceSuccess({ variant: PostServiceSuccessScreenVariant.Repost }));
  }

  const isRepost = variant === PostServicePurchaseScreenVariant.Repost;
  return useAction(async (review: ServicePostReview) => {
    const { ConfirmPurchaseButton, ConfirmRepostButton } = ServicesPostElementNames;
    analytics.trackServicePostingButtonClick(isRepost ? ConfirmRepostButton : ConfirmPurchaseButton);
    // What was sent can't be called back: nobody may leave and think that nothing was posted.
    startLoading();
    await (isRepost ? repostListing(review) : createListing(review)).finally(stopLoading);
  });
}
