import type { CameraPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { base64FromPhoto, cropPhoto } from '@/domain/photos/full-screen-camera/photoTools';
import {
  GetProductListingTitleAndDescriptionRecommendationDocument,
  type GetProductListingTitleAndDescriptionRecommendationQuery,
} from '@/graphql/generated/post-advice';
import { AutoCategorizationAction } from '@/graphql/generated/schema';
import type { ItemAdvice } from '../item/changeItem';
import { useAdvice } from './useAdvice';

const THUMBNAIL = 512;

async function createBase64Thumbnail({ square }: CameraPhoto) {
  const region = { x: 0, y: 0, width: square.width, height: square.height };
  const text = await base64FromPhoto(await cropPhoto(square, region, THUMBNAIL));
  if (!text) throw new Error('Failed to create base64 thumbnail');
  return `data:image/png;base64,${text}`;
}

type Answer = GetProductListingTitleAndDescriptionRecommendationQuery | undefined;

function transformRecommendationResponse(answer: Answer): ItemAdvice {
  const advice = answer?.productListingTitleAndDescriptionRecommendation;
  return {
    title: advice?.recommendedTitle ?? undefined,
    titleCR: advice?.recommendedTitleCR,
    description: advice?.recommendedDescription ?? undefined,
    descriptionCR: advice?.recommendedDescriptionCR,
    categoryId: advice?.recommendedCategory?.categoryId ?? undefined,
    forcedCategory: advice?.recommendedCategory?.action === AutoCategorizationAction.Enforce,
    categoryCR: advice?.recommendedCategoryCR,
    prohibited: advice?.prohibited ?? undefined,
  };
}

/** Asks what a photo shows: title, description and category. */
export function useItemRecommendation() {
  const { ask, loading } = useAdvice(GetProductListingTitleAndDescriptionRecommendationDocument);

  /** Recommendation for a photo; nothing if another photo has been asked about since. */
  async function getItemRecommendation(photo: CameraPhoto, postSessionId: string) {
    const { data, isLatest } = await ask(async () => ({
      input: { imageBase64: await createBase64Thumbnail(photo), postSessionId },
    }));
    return isLatest ? { ...transformRecommendationResponse(data), hasFailed: !data } : undefined;
  }
  return { getItemRecommendation, loading };
}
