import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { Box } from '@/kit/core/Box';
import { LockCheckOutlined } from '@/kit/core/icons/LockCheckOutlined';
import { MyOffersOutlined } from '@/kit/core/icons/MyOffersOutlined';
import { Star } from '@/kit/core/icons/Star';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServiceDetailInfoRow } from '../tile/ServiceDetailInfoRow';
import { ServicePills } from '../tile/ServicePills';
import { ServiceRating } from '../tile/ServiceRating';
import { tileMessages } from '../tile/tile.messages';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';
import { ServiceDetailImage } from './ServiceDetailImage';

/** Name of the provider, and what speaks for them. */
export function ServiceDetailInfo() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { service } = useServiceDetailContext();
  const { rating, numReviews, quote, categoryName } = service;
  const isCategoryVisible = useExperiment('gext-services-tile-improvement').get('isCategoryVisible');
  return (
    <Box cx={styles.root} testId="ServiceDetailInfo">
      <ServiceDetailImage />
      <Box cx={styles.facts}>
        <ServicePills pills={service.pills ?? []} />
        <Text component="h1" variant="h4">
          {service.businessName}
        </Text>
        {numReviews && rating ? <ServiceRating rating={rating} reviews={numReviews} /> : null}
        {service.isTopPro && (
          <ServiceDetailInfoRow Icon={Star}>{formatMessage(tileMessages.topPro)}</ServiceDetailInfoRow>
        )}
        {service.licenseVerified && (
          <ServiceDetailInfoRow Icon={LockCheckOutlined}>
            {formatMessage(messages.licenseVerified)}
          </ServiceDetailInfoRow>
        )}
        {quote?.label ? (
          <ServiceDetailInfoRow Icon={MyOffersOutlined}>{quote.label}</ServiceDetailInfoRow>
        ) : null}
        {isCategoryVisible && categoryName ? (
          <Text variant="secondaryBody2" color="secondary">
            {categoryName}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(2) },
  facts: { flex: 1, gap: spacing(0.5) },
}));
