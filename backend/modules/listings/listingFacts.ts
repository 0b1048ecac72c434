import { attributesOf } from '../posting/categoryAttributes';
import type { Listing, Vehicle } from './listing';

/** By the names under which the app sends them. The page of a vehicle tells most of them in its own way. */
const factsOfVehicle = ({ year, make, model, miles, features, ...vehicle }: Vehicle) => ({
  year: year ? String(year) : undefined,
  make,
  model,
  miles: miles ? String(miles) : undefined,
  color: vehicle.color,
  titleStatus: vehicle.titleStatus,
  vin: vehicle.vin,
  vinauditVehicleId: vehicle.variantId,
  options: features,
});

/** What a seller has told of a thing, with the words that buyers read where it is shown as such. */
export function describeFacts({ categoryId, facts, vehicle }: Listing) {
  const attributes = attributesOf(categoryId);
  const all: Record<string, string | readonly string[] | undefined> = {
    ...(vehicle && factsOfVehicle(vehicle)),
    ...facts,
  };
  return Object.entries(all).flatMap(([name, value], index) => {
    if (!value) return [];
    const attribute = attributes.find((one) => one.attributeName === name || one.uiAttributeName === name);
    return {
      attributeName: attribute?.attributeName ?? name,
      attributeUILabel: attribute?.uiAttributeName ?? (vehicle ? null : name),
      attributeValue: [value].flat(),
      attributePriority: index + 1,
    };
  });
}
