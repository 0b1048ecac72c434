/** What a seller tells of an item beyond its category: "Color: red". */
export interface ListingCategoryAttribute {
  attributeName?: string | null;
  attributeUILabel?: string | null;
  attributeValue?: readonly string[] | null;
  /** The smallest comes first. */
  attributePriority?: number | null;
}

type Attributes = readonly ListingCategoryAttribute[] | null | undefined;

/** Attributes that are shown at once; the others show on demand. */
export const PRIMARY_COUNT = 3;
/** Attributes in all: those shown at once and those on demand. */
export const CATEGORY_LIMIT = 15;

export const sortCategoriesByPriority = (attributes: Attributes): ListingCategoryAttribute[] =>
  [...(attributes ?? [])].sort((a, b) => (a.attributePriority ?? 0) - (b.attributePriority ?? 0));

/** Attributes without a label or a value are left out. */
export function splitCategories(
  attributes: readonly ListingCategoryAttribute[],
  primaryCount = PRIMARY_COUNT,
  limit = CATEGORY_LIMIT,
): { primary?: ListingCategoryAttribute[]; secondary?: ListingCategoryAttribute[] } {
  const complete = attributes.filter(
    ({ attributeUILabel, attributeValue }) => attributeUILabel && attributeValue?.length,
  );
  if (complete.length === 0) return {};
  return {
    primary: complete.slice(0, primaryCount),
    secondary: complete.length > primaryCount ? complete.slice(primaryCount, limit) : undefined,
  };
}

const textFields = {
  year: 'vehicleYear',
  make: 'vehicleMake',
  model: 'vehicleModel',
  vin: 'vehicleVin',
  titleStatus: 'vehicleTitleStatus',
  color: 'vehicleColor',
  transmissionClean: 'vehicleTransmissionClean',
  transmission: 'vehicleTransmission',
  driveTrain: 'vehicleDriveTrain',
  driveTrainClean: 'vehicleDriveTrainClean',
  engineCylinders: 'vehicleEngineCylinders',
  fuelType: 'vehicleFuelType',
  body: 'vehicleBody',
  epacity: 'vehicleEpaCity',
  epahighway: 'vehicleEpaHighway',
  trim: 'vehicleTrim',
} as const;

type TextField = (typeof textFields)[keyof typeof textFields] | 'vehicleMiles';

type VehicleAttributes = { [Field in TextField]?: string | null } & {
  vehicleFundamentals?: readonly string[] | null;
  vehicleOptions?: readonly string[] | null;
};

const vehicleFields = new Map<string, TextField>(Object.entries(textFields));

/** What a vehicle's record says, corrected by what the seller has told of the item. */
export function mergeVehicleAndCategoryAttributes(
  attributes: Attributes,
  vehicle: VehicleAttributes | null | undefined,
): VehicleAttributes {
  const merged: VehicleAttributes = vehicle ? { ...vehicle } : { vehicleFundamentals: [] };
  for (const { attributeName, attributeValue } of attributes ?? []) {
    const first = attributeValue?.[0];
    const field = vehicleFields.get(attributeName ?? '');
    if (first === undefined) continue;
    if (attributeName === 'miles') merged.vehicleMiles = first.replace(/,/g, '');
    else if (attributeName === 'options') merged.vehicleOptions = attributeValue;
    else if (field) merged[field] = first;
  }
  return merged;
}
