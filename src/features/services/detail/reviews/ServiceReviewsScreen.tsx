import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ReviewsSource } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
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
      <TitledHeader
        title={formatMessage(isFromGoogle ? messages.google : messages.additional)}
        testId={`${TEST_ID}Header`}
        goBack={goBack}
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
