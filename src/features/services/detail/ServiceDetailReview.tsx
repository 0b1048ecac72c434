import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { ReviewsSource } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { detailMessages as messages } from './detail.messages';
import { ServiceReviewTile } from './reviews/ServiceReviewTile';
import { useServiceDetailContext } from './ServiceDetailContext';
import { ServiceDetailDivider } from './ServiceDetailDivider';

const TEST_ID = 'ServiceDetailReview';
const SHOWN = 3;

/** Top review of a provider, and the way to more. */
export function ServiceDetailReview() {
  const { formatMessage } = useIntl();
  const { featuredReview } = useServiceDetailContext().service;
  return (
    <>
      {featuredReview ? (
        <>
          <ServiceDetailDivider />
          <ContentBlock
            title={formatMessage(messages.topReview)}
            headingComponent="h2"
            collapsible
            maxHeight={120}
            testId={`${TEST_ID}FeaturedReview`}
          >
            <Text>{`“${featuredReview}”`}</Text>
          </ContentBlock>
        </>
      ) : null}
      <MoreReviews />
    </>
  );
}

function MoreReviews() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { serviceReviews, reviewsSource } = useServiceDetailContext().service;
  const { navigateToServiceReviews } = useServicesNavigation();
  const areMoreReviewsEnabled = useExperiment('gext-services-more-reviews').get('enabled');
  const isFromGoogle = reviewsSource === ReviewsSource.Google;
  if (!serviceReviews?.length || !(isFromGoogle || areMoreReviewsEnabled)) return null;
  return (
    <>
      <ServiceDetailDivider />
      <Box cx={styles.more} testId={`${TEST_ID}AdditionalReviews`}>
        <Text component="h2" variant="h6">
          {formatMessage(isFromGoogle ? messages.googleReviews : messages.additionalReviews)}
        </Text>
        {serviceReviews.slice(0, SHOWN).map((review, index) => (
          <ServiceReviewTile
            key={`${review.author}${review.createdDate}`}
            review={review}
            shouldShrinkText
            testId={`${TEST_ID}AdditionalReviewsTile${index}`}
          />
        ))}
        <Link onClick={() => navigateToServiceReviews({ reviewsSource, reviews: serviceReviews })}>
          {formatMessage(messages.seeMore)}
        </Link>
      </Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ more: { gap: spacing(1.5) } }));
