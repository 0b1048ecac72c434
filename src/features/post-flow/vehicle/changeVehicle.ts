import type { VehicleDetails } from '@/domain/selling/draft/ListingDraft';

/** Changes year, make and model: another year needs another make, another make another model. */
export function changeVehicle(old: VehicleDetails, year?: string, make?: string, model?: string) {
  const isOtherYear = Boolean(year) && year !== old.year;
  const isOtherMake = isOtherYear || (Boolean(make) && make !== old.make);
  const isOther = isOtherMake || (Boolean(model) && model !== old.model);
  const next = {
    year: year || old.year,
    make: make || (isOtherYear ? undefined : old.make),
    model: model || (isOtherMake ? undefined : old.model),
  };
  if (!next.year || !next.make || !next.model) return undefined;
  return {
    ...old,
    ...next,
    ...(isOther && { trimId: undefined, trimName: undefined, features: undefined }),
  };
}
