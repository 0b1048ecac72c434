import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ReviewsSource } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { FastList } from '@/kit/core/list/FastList';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicesRoute } from '@/navigation/routes/services';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { ServiceReview } from '../../tile/Service';
import { ServiceDetailDivider } from '../ServiceDetailDivider';
import { reviewsMessages as messages } from './reviews.messages';
import { ServiceReviewTile } from './ServiceReviewTile';

const TEST_ID = 'ServiceReviewsScreen';

interface ServiceReviewsParams {
  reviews: ServiceReview[];
  reviewsSource?: ReviewsSource | null;
}

/** All that others say about a provider. */
export function ServiceReviewsScreen() {
  useScreenEvents(ServicesRoute.ServiceReviews);
  const params = useRequiredRouteParams<ServiceReviewsParams>('reviews');
  return params ? <Reviews {...params} /> : null;
}

function Reviews({ reviews, reviewsSource }: ServiceReviewsParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const isFromGoogle = reviewsSource === ReviewsSource.Google;
  return (
    <Screen name={ServicesRoute.ServiceReviews} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(isFromGoogle ? messages.google : messages.additional)}
        leftAction={<BackButton onClick={goBack} />}
        testId={`${TEST_ID}Header`}
      />
      <ScreenContent gutter testId={`${TEST_ID}Content`}>
        <FastList
          data={reviews}
          keyExtractor={({ author }, index) => `${author}${index}`}
          renderItem={({ item, index }) => (
            <Box cx={styles.row}>
              {index > 0 && <ServiceDetailDivider />}
              <ServiceReviewTile review={item} testId={`${TEST_ID}Tile${index}`} />
            </Box>
          )}
          contentContainerStyle={styles.list}
          testId={`${TEST_ID}List`}
        />
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { gap: spacing(2), paddingBottom: spacing(2) },
  list: { paddingBottom: spacing(4) },
}));
