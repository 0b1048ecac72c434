import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ReviewsSuccess } from '@/kit/core/icons/ReviewsSuccess';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ServicePostingGoogleReviewsRoute } from '@/navigation/routes/services';
import { postServiceGoogleReviewsSuccessMessages as messages } from './googleReviews.messages';
import { useServicePostingGoogleReviewsNavigation } from './useServicePostingGoogleReviewsNavigation';

const NAME = ServicePostingGoogleReviewsRoute.PostServiceGoogleReviewsSuccess;
const TEST_ID = 'PostServiceGoogleReviewsSuccessScreen';

/** Says that the reviews are in the form now, where the only way leads. */
export function PostServiceGoogleReviewsSuccessScreen() {
  const { formatMessage } = useIntl();
  const { leaveGoogleReviews } = useServicePostingGoogleReviewsNavigation();
  useScreenEvents(NAME);
  useAndroidBackButton(() => {
    leaveGoogleReviews();
    return true;
  });
  return (
    <Screen name={NAME} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.successTitle)}
        testId={`${TEST_ID}Header`}
      />
      <ScreenContent gutter scrollable testId={`${TEST_ID}Content`}>
        <EmptyState
          icon={<ReviewsSuccess cx={{ width: 120, height: 120 }} />}
          title={formatMessage(messages.googleReviewsAdded)}
          description={formatMessage(messages.successDescription)}
        />
      </ScreenContent>
      <ScreenFooter gutter topBorder testId={`${TEST_ID}Footer`}>
        <Button variant="primary" size="large" onClick={leaveGoogleReviews}>
          {formatMessage(messages.close)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}
