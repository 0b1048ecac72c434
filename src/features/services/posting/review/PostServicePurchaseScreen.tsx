import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicePostingRoute } from '@/navigation/routes/services';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useServicePostingAnalytics } from '../entry/useServicePostingAnalytics';
import { PostServicePurchaseScreenVariant } from '../ServicePostKeys';
import { OrderDetails } from './OrderDetails';
import { PostServicePurchaseFooter } from './PostServicePurchaseFooter';
import { PostServicePurchaseValidationBadges } from './PostServicePurchaseValidationBadges';
import { postServicePurchaseMessages as messages } from './review.messages';
import { ServicePostReviewTile } from './ServicePostReviewTile';
import { ServicePostValueProps } from './ServicePostValueProps';
import { useConfirmService } from './useConfirmService';
import { usePostServicePurchaseValidation } from './usePostServicePurchaseValidation';
import { useServicePostReview } from './useServicePostReview';

const TEST_ID = 'PostServicePurchaseScreen';

interface PostServicePurchaseParams {
  variant: PostServicePurchaseScreenVariant;
}

/** The last look at a service before it is posted. */
export function PostServicePurchaseScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const { variant = PostServicePurchaseScreenVariant.Post } = useRouteParams<PostServicePurchaseParams>();
  const { review, securityFlag, loading, error, refetch } = useServicePostReview(variant);
  const { isReadyToPurchase } = usePostServicePurchaseValidation(securityFlag);
  const { run: confirm, loading: isSending } = useConfirmService(variant);
  const { trackServicePostScreenImpression } = useServicePostingAnalytics();
  useScreenEvents(ServicePostingRoute.PostServicePurchase);
  useLogOnce(trackServicePostScreenImpression);

  const isRepost = variant === PostServicePurchaseScreenVariant.Repost;
  const retry = { label: formatMessage(messages.tryAgain), isRetry: true, onPress: refetch };

  return (
    <Screen name={ServicePostingRoute.PostServicePurchase} testId={TEST_ID}>
      <TitledHeader
        title={formatMessage(isRepost ? messages.repostTitle : messages.postTitle)}
        testId={`${TEST_ID}Header`}
        goBack={goBack}
        BackButtonProps={{ 'aria-label': formatMessage(messages.backLabel) }}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <ServicePostReviewTile testId={`${TEST_ID}ReviewTile`} />
        {review && (
          <>
            <PostServicePurchaseValidationBadges securityFlag={securityFlag} />
            <OrderDetails {...review} />
            <ServicePostValueProps valueProps={review.valueProps ?? []} />
          </>
        )}
        {!review && (loading ? <Spinner /> : <ErrorState error={error} actions={[retry]} />)}
      </ScreenContent>
      <PostServicePurchaseFooter
        variant={variant}
        isFreePost={review?.displayOrderDetails?.isFreePost ?? false}
        isReady={review !== undefined}
        loading={isSending}
        onConfirm={() => {
          if (review && isReadyToPurchase()) confirm(review);
        }}
      />
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(3), paddingVertical: spacing(2) },
}));
