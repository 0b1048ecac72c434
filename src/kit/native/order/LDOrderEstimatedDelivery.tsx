import { defineMessage, useIntl } from 'react-intl';
import {
  type EstimatedDelivery,
  formatEstimatedDeliveryDate,
} from '@/config/format/formatEstimatedDeliveryDate';
import { LDRemoteImage } from '../LDRemoteImage';
import { LDStack } from '../LDStack';
import { LDText } from '../LDText';

export interface LDOrderEstimatedDeliveryProps {
  listing: {
    title?: string | null;
    photos?: readonly { detailSquare?: { url?: string | null } | null }[] | null;
  };
  order?: { estimatedDelivery?: EstimatedDelivery | null } | null;
  /** Screen name with which the title's test id begins. */
  screenName: string;
}

const estimatedDeliveryMessage = defineMessage<{ estimatedDelivery: string }>({
  id: 'shipping_offer_screen.estimated_delivery',
  defaultMessage: 'Estimated delivery: {estimatedDelivery}',
  description: 'Below an item that has been ordered. Holds the first and the last possible day',
});

/** What has been ordered, and when it will arrive. */
export function LDOrderEstimatedDelivery({ listing, order, screenName }: LDOrderEstimatedDeliveryProps) {
  const { formatMessage } = useIntl();
  const estimatedDelivery = formatEstimatedDeliveryDate(order?.estimatedDelivery ?? {});
  return (
    <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={4}>
      <LDRemoteImage
        source={{ uri: listing.photos?.[0]?.detailSquare?.url }}
        height={60}
        aspectRatio={1}
        borderRadius={4}
        resizeMode="cover"
      />
      <LDStack direction="column" grow={1} childSeparationStep={1}>
        <LDText numberOfLines={3} baseTestID={`${screenName}ListingTitle`}>
          {listing.title}
        </LDText>
        {estimatedDelivery && (
          <LDText textType="secondaryBody2" color="secondary">
            {formatMessage(estimatedDeliveryMessage, { estimatedDelivery })}
          </LDText>
        )}
      </LDStack>
    </LDStack>
  );
}
