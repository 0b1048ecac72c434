import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ReviewsSource } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { EmptyState } from '@/kit/core/EmptyState';
import { PupConfused } from '@/kit/core/icons/PupConfused';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicePostingGoogleReviewsRoute } from '@/navigation/routes/services';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { ServiceReviewTile } from '../../detail/reviews/ServiceReviewTile';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { transformGoogleReviews } from './googleReviews';
import { postServiceGoogleAddReviewsMessages as messages } from './googleReviews.messages';
import { useImportGoogleReviewsContext } from './ImportGoogleReviewsContext';
import { useServicePostingGoogleReviewsNavigation } from './useServicePostingGoogleReviewsNavigation';

const NAME = ServicePostingGoogleReviewsRoute.PostServiceGoogleAddReviews;
const TEST_ID = 'PostServiceGoogleAddReviewsScreen';

/** Shows the Google reviews that the service would get. */
export function PostServiceGoogleAddReviewsScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const { values, setValues } = useFormikContext<ServicePostFormValues>();
  const { reviews: found, clearGoogleReviews } = useImportGoogleReviewsContext();
  const { navigateToGoogleReviewsSuccess, leaveGoogleReviews } = useServicePostingGoogleReviewsNavigation();
  const reviews = transformGoogleReviews(found?.reviews);
  useScreenEvents(NAME);

  function close() {
    clearGoogleReviews();
    leaveGoogleReviews();
  }

  function add() {
    setValues({
      ...values,
      rating: found?.averageRating,
      reviews,
      numReviews: found?.totalReviewCount,
      reviewsSource: ReviewsSource.Google,
    });
    navigateToGoogleReviewsSuccess();
  }

  return (
    <Screen name={NAME} testId={TEST_ID}>
      <TitledHeader
        title={formatMessage(messages.previewMyReviews)}
        rightAction={<CloseButton onClick={close} testId={`${TEST_ID}CloseButton`} />}
        testId={`${TEST_ID}Header`}
        goBack={goBack}
        BackButtonProps={{ testId: `${TEST_ID}BackButton` }}
      />
      <ScreenContent gutter scrollable testId={`${TEST_ID}Content`}>
        {reviews.length > 0 ? (
          <Box cx={styles.reviews} testId={`${TEST_ID}ReviewsContainer`}>
            <Text variant="secondaryBody2" color="secondary">
              {formatMessage(messages.importReviewsDescription)}
            </Text>
            <Divider />
            {found?.reviews?.map(({ name }, index) => (
              <ServiceReviewTile key={name} review={reviews[index] ?? {}} />
            ))}
          </Box>
        ) : (
          <EmptyState
            icon={<PupConfused cx={{ width: 120, height: 120 }} />}
            title={formatMessage(messages.noReviewsTitle)}
            description={formatMessage(messages.noReviewsDescription)}
            testId={`${TEST_ID}EmptyState`}
          />
        )}
      </ScreenContent>
      <ScreenFooter gutter topBorder testId={`${TEST_ID}Footer`}>
        <Button variant="primary" size="large" onClick={reviews.length > 0 ? add : leaveGoogleReviews}>
          {formatMessage(reviews.length > 0 ? messages.addReviews : messages.close)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  reviews: { gap: spacing(2), paddingVertical: spacing(2) },
}));
