import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { useItemAdvice } from './advice/useItemAdvice';
import { useItemState } from './item/useItemState';
import { PhoenixPostFlowContext } from './PhoenixPostFlowContext';
import { usePhotoUpload } from './posting/usePhotoUpload';
import { usePostItem } from './posting/usePostItem';

/** Holds one listing from its first photo until it is posted. */
export function PhoenixPostFlowProvider({ children }: PropsWithChildren) {
  const { updateUploadedImages, setRecommendedItem, setRecommendedPrice, ...state } = useItemState();
  const advice = useItemAdvice({ item: state.item, setRecommendedItem, setRecommendedPrice });
  const uploadPhotos = usePhotoUpload();
  const post = usePostItem(uploadPhotos);
  const [postedListing, setPostedListing] = useState<PostedListing>();
  const [bottomSheetIndex, setBottomSheetIndex] = useState(-1);

  // Photos are uploaded while the seller reads the form.
  const squares = state.item.images.map(({ square }) => square);
  const upload = useEffectEvent(async () => updateUploadedImages(await uploadPhotos(squares)));
  const photoIds = squares.map(({ id }) => id).join();
  useEffect(() => {
    if (photoIds) void upload();
  }, [photoIds]);

  async function postItem(item: PhoenixItem) {
    const listing = await post(item);
    setPostedListing(listing);
    return listing;
  }

  return (
    <PhoenixPostFlowContext
      value={{ ...state, ...advice, postItem, postedListing, bottomSheetIndex, setBottomSheetIndex }}
    >
      {children}
    </PhoenixPostFlowContext>
  );
}
