import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';

type Vehicle = Pick<ListingDraft, 'vehicleDetails'>;

/** Year, make and model; absent until all three are known. */
export function getYearMakeModel({ vehicleDetails: { year, make, model } }: Vehicle) {
  return year && make && model ? { year, make, model } : undefined;
}

export const draftHasYearMakeModel = (draft: Vehicle) => getYearMakeModel(draft) !== undefined;
