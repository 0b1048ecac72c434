import { useIntl } from 'react-intl';
import { formatMoney } from '@/config/format/money';
import type { Rental } from './Rental';
import { rentalsMessages as messages } from './rentals.messages';

/** "$950/mo"; the empty text where the rent is told on request. */
export function useRentText(rental: Pick<Rental, 'rent'> | null | undefined): string {
  const { formatMessage } = useIntl();
  return rental?.rent ? formatMoney(rental.rent) + formatMessage(messages.perMonth) : '';
}
