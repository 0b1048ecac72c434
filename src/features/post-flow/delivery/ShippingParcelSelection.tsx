import { useEffect, useEffectEvent } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useGetShippingPostingInfo } from '@/domain/shipping/useGetShippingPostingInfo';
import { LDErrorBorder } from '@/kit/native/LDErrorBorder';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';
import { ShippingParcelSelectionRow } from './ShippingParcelSelectionRow';

/** The sizes of packages; the first that fits is chosen until the seller chooses. */
export function ShippingParcelSelection() {
  const { draft, updateDraft } = useListingDraft();
  const { data } = useGetShippingPostingInfo();
  const { validationErrorText } = usePostFlowInputValidationResult('shippingParcel');
  const all = data?.fetchShippingPostingInfo?.parcels;
  const { isHazardousMaterial = false, parcelId } = draft;
  const parcels = (all ?? []).filter(({ hazardousAllowed }) => !isHazardousMaterial || hazardousAllowed);

  const chooseFirst = useEffectEvent(() => {
    if (!parcels.some(({ id }) => id === parcelId)) updateDraft({ parcelId: parcels[0]?.id });
  });
  const isKnown = Boolean(all);
  useEffect(() => {
    if (isKnown) chooseFirst();
  }, [isKnown, isHazardousMaterial]);

  return (
    <LDErrorBorder direction="column" errorText={validationErrorText}>
      {parcels.map((parcel) => (
        <ShippingParcelSelectionRow key={parcel.id} parcel={parcel} />
      ))}
    </LDErrorBorder>
  );
}
