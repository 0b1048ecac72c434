import { useIntl } from 'react-intl';
import { formatMoney } from '@/config/format/money';
import { useGetServicesFormData } from '../form/useGetServicesFormData';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { postServicePurchaseMessages as messages } from './review.messages';

/** The prices of a service in one line. */
export function useQuoteRateLabel({ quoteMinCents, quoteMaxCents, quoteRate }: ServicePostFormValues) {
  const { formatMessage } = useIntl();
  const { serviceQuoteRateOptions } = useGetServicesFormData();
  const unit = serviceQuoteRateOptions?.find(({ id }) => id === quoteRate)?.unitCost;
  if (!quoteMinCents) return formatMessage(messages.contactForPricing);
  const price = formatMoney(quoteMinCents);
  const prices = quoteMaxCents
    ? `${price}-${formatMoney(quoteMaxCents)}`
    : formatMessage(messages.startingPrice, { price });
  return unit ? `${prices}/${unit}` : prices;
}
