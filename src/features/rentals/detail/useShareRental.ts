import { useIntl } from 'react-intl';
import { getWebsiteUrl } from '@/config/environment';
import { LDShare } from '@/navigation/LDShare';
import { RentalsActionPath } from '@/navigation/routes/rentals';
import { Url } from '@/navigation/url/Url';
import { loadEnvironment } from '@/state/environment';
import type { Rental } from '../Rental';
import { UNIT_FACTS, useRentalUnitInfo } from '../useRentalUnitInfo';
import { detailMessages as messages } from './detail.messages';

function buildRentalShareUrl(id: string, propertyId: string) {
  const url = `/${Url.reverse(RentalsActionPath.RentalDetails, { id, propertyId })}`;
  return { url, desktopUrl: getWebsiteUrl(loadEnvironment()) + url };
}

interface SharedRental {
  rental?: Rental;
  /** Name of the building, where the home's own record lacks it. */
  propertyName?: string;
}

/** Hands a home to whatever people write to each other with. */
export function useShareRental({ rental, propertyName }: SharedRental) {
  const { formatMessage } = useIntl();
  const info = useRentalUnitInfo({ keys: UNIT_FACTS, rental });
  return {
    async shareRental() {
      const { id, property } = rental ?? {};
      if (!id || !property?.id) return;
      await LDShare.share({
        title: [property.name ?? propertyName, info].filter(Boolean).join(' / '),
        message: formatMessage(messages.shareMessage),
        ...buildRentalShareUrl(id, property.id),
      });
    },
  };
}
