import { LDDateFormatter } from './LDDateFormatter';

export interface EstimatedDelivery {
  minDeliveryTimestamp?: string | null;
  maxDeliveryTimestamp?: string | null;
}

/** The first and the last possible day: "Jan 5th - Jan 9th". */
export const formatEstimatedDeliveryDate = ({
  minDeliveryTimestamp,
  maxDeliveryTimestamp,
}: EstimatedDelivery) =>
  [minDeliveryTimestamp, maxDeliveryTimestamp]
    .map(LDDateFormatter.formatToMonthAndDayOrdinal)
    .filter(Boolean)
    .join(' - ');
