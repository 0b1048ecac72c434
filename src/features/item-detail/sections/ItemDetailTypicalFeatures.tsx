import { ItemTypicalFeatures } from '../info/ItemTypicalFeatures';
import { getVehicleOptions } from '../itemFacts';
import type { SectionProps } from './SectionProps';

export const ItemDetailTypicalFeatures = ({ listing }: SectionProps) => (
  <ItemTypicalFeatures
    items={[{ items: getVehicleOptions(listing.vehicleAttributes) }]}
    ContentBlockProps={{ headingComponent: 'h2' }}
  />
);
