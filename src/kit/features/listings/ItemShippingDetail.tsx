import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import {
  type EstimatedDelivery,
  formatEstimatedDeliveryDate,
} from '@/config/format/formatEstimatedDeliveryDate';
import { Box } from '@/kit/core/Box';
import { ShippingBoxCheckOutlined } from '@/kit/core/icons/ShippingBoxCheckOutlined';
import { ShippingTruckOutlined } from '@/kit/core/icons/ShippingTruckOutlined';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { shippingMessages as messages, shipsForMessage } from './itemSections.messages';

export interface ItemShippingDetailProps {
  estimatedDeliveryDate?: EstimatedDelivery | null;
  /** Shipping price in dollars; 0 is free. */
  shippingPrice?: number | null;
  headingComponent?: TextProps['component'];
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const dollars = { style: 'currency', currency: 'USD' } as const;

/** Where an item can be shipped to, when it arrives and what that costs. */
export function ItemShippingDetail({
  estimatedDeliveryDate,
  shippingPrice,
  headingComponent = 'h4',
  testId,
  ref,
}: ItemShippingDetailProps) {
  const styles = useStyles();
  const { formatMessage, formatNumber } = useIntl();
  const days = estimatedDeliveryDate && formatEstimatedDeliveryDate(estimatedDeliveryDate);
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <Text component={headingComponent} variant="h4" testId={testId && `${testId}.title`}>
        {formatMessage(messages.shipping)}
      </Text>
      <Text variant="secondaryBody2" testId={testId && `${testId}.disclaimer`}>
        {formatMessage(messages.disclaimer)}
      </Text>
      {days ? (
        <Box cx={styles.row}>
          <ShippingBoxCheckOutlined />
          <Text variant="primaryBody1">{formatMessage(messages.estimatedDate)}</Text>
          <Text color="secondary">{days}</Text>
        </Box>
      ) : null}
      {typeof shippingPrice === 'number' && (
        <Box cx={styles.row}>
          <ShippingTruckOutlined />
          <Text variant="primaryBody1">
            {shippingPrice === 0
              ? formatMessage(messages.freeShipping)
              : formatMessage(shipsForMessage, { price: formatNumber(shippingPrice, dollars) })}
          </Text>
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing(1) },
}));
