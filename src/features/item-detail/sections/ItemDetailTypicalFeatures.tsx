import { ItemTypicalFeatures } from '../info/ItemTypicalFeatures';
import { getVehicleOptions } from '../itemFacts';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import type { SectionProps } from './SectionProps';

export function ItemDetailTypicalFeatures({ listing }: SectionProps) {
  const { logSeeMoreFeaturesClick, logSeeLessFeaturesClick } = useItemDetailAnalytics();
  return (
    <ItemTypicalFeatures
      items={[{ items: getVehicleOptions(listing.vehicleAttributes) }]}
      ContentBlockProps={{
        headingComponent: 'h2',
        onSeeMoreClicked: logSeeMoreFeaturesClick,
        onSeeLessClicked: logSeeLessFeaturesClick,
      }}
    />
  );
}
