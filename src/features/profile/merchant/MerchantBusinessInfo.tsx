import { useEffect, useEffectEvent, useState } from 'react';
import type { ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { ItemStoreInfo } from '@/domain/listing/ItemStoreInfo';
import { type OpeningHours, readOpeningHours } from '@/domain/listing/storeHours';

interface MerchantBusinessInfoProps {
  location?: { formattedAddress?: string | null } | null;
  website?: string | null;
  hours?: OpeningHours;
  openInMap: () => void;
  navigateToWebsite: () => void;
  /** The hours of the whole week have been asked for. */
  onHoursClick?: () => void;
  trackShowEvent?: (element: ItemDetailElementName) => void;
  trackClickEvent?: (element: ItemDetailElementName) => void;
}

/** How to reach a business, and when, on a page of its own. */
export function MerchantBusinessInfo({
  location,
  website,
  hours,
  openInMap,
  navigateToWebsite,
  onHoursClick,
  trackShowEvent,
  trackClickEvent,
}: MerchantBusinessInfoProps) {
  const address = location?.formattedAddress;
  const storeHours = readOpeningHours(hours);
  const [isWeekShown, setIsWeekShown] = useState(false);

  const track = useEffectEvent((element: ItemDetailElementName) => trackShowEvent?.(element));
  const [hasAddress, hasWebsite, hasHours] = [address, website, storeHours].map(Boolean);
  useEffect(() => {
    if (hasAddress) track('DealerLocation');
  }, [hasAddress]);
  useEffect(() => {
    if (hasWebsite) track('Website');
  }, [hasWebsite]);
  useEffect(() => {
    if (hasHours) track(isWeekShown ? 'HideHours' : 'ShowHours');
  }, [hasHours, isWeekShown]);

  return (
    <ItemStoreInfo
      address={address}
      website={website}
      hours={storeHours}
      onAddressClick={openInMap}
      onWebsiteClick={navigateToWebsite}
      onToggle={(isOpen) => {
        if (isOpen) onHoursClick?.();
        trackClickEvent?.(isOpen ? 'ShowHours' : 'HideHours');
        setIsWeekShown(isOpen);
      }}
    />
  );
}
