import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { InboxOutlined } from '@/kit/core/icons/InboxOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Star } from '@/kit/core/icons/Star';
import { Text } from '@/kit/core/Text';
import { ResponseTime } from './ResponseTime';
import type { Service } from './Service';
import { ServiceDetailInfoRow } from './ServiceDetailInfoRow';
import { ServicePills } from './ServicePills';
import { ServiceRating } from './ServiceRating';
import { tileMessages as messages } from './tile.messages';
import { SERVICE_AVATAR_SIZE, useServiceTileStyles } from './useServiceTileStyles';

interface ServiceFeedListItemProps {
  item: Service;
  onClick: () => void;
  testId?: string;
}

/** A provider in a feed. */
export function ServiceFeedListItem({
  item,
  onClick,
  testId = 'ServiceFeedListItem',
}: ServiceFeedListItemProps) {
  const { formatMessage } = useIntl();
  const styles = useServiceTileStyles();
  const isCategoryVisible = useExperiment('gext-services-tile-improvement').get('isCategoryVisible');
  const isHiresAndTimeVisible = useExperiment('gext-services-tile-improvement-v2').get(
    'isHiresAndTimeVisible',
  );
  const isReviewVisible = useExperiment('gext-services-tile-improvement-v3').get('isReviewVisible');
  const { pills, rating, numReviews, numberOfHires, responseTimeHours, quote, featuredReview } = item;
  return (
    <Box cx={styles.root}>
      <ButtonBase
        aria-label={item.businessName ?? ''}
        onClick={onClick}
        cx={styles.container}
        testId={testId}
      >
        <Avatar size={SERVICE_AVATAR_SIZE} variant="userSmall" src={item.imageUrl} />
        <Box cx={styles.fieldsContainer}>
          {pills && <ServicePills pills={pills} />}
          <Text variant="primaryBody1">{item.businessName}</Text>
          {numReviews && rating ? <ServiceRating size="small" rating={rating} reviews={numReviews} /> : null}
          {item.isTopPro && (
            <ServiceDetailInfoRow Icon={Star} size="small" isBold>
              {formatMessage(messages.topPro)}
            </ServiceDetailInfoRow>
          )}
          {isHiresAndTimeVisible && numberOfHires ? (
            <ServiceDetailInfoRow Icon={PinOutlined} size="small">
              {formatMessage(messages.jobsNearYou, { count: numberOfHires })}
            </ServiceDetailInfoRow>
          ) : null}
          {isHiresAndTimeVisible && responseTimeHours ? (
            <ServiceDetailInfoRow Icon={InboxOutlined} size="small">
              <ResponseTime hours={responseTimeHours} />
            </ServiceDetailInfoRow>
          ) : null}
          {quote?.label ? <Text variant="secondaryBody2">{quote.label}</Text> : null}
          {isCategoryVisible && item.categoryName ? (
            <Text variant="secondaryBody2">{item.categoryName}</Text>
          ) : null}
          {isReviewVisible && featuredReview ? (
            <Box cx={styles.reviewContainer}>
              <Text variant="tertiaryBody2" numberOfLines={2}>{`“${featuredReview}”`}</Text>
            </Box>
          ) : null}
        </Box>
      </ButtonBase>
      <Divider />
    </Box>
  );
}
