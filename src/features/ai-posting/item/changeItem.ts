import type { ClientRecommendation, PhoenixItem, PriceAdvice } from '@/domain/ai-posting/PhoenixItem';
import type { UploadedPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import type { ContentRecommendation } from '@/graphql/generated/schema';

/** Fields of the item that the seller edits. */
export type EditedFields = Pick<
  PhoenixItem,
  'title' | 'description' | 'price' | 'condition' | 'categoryId' | 'location'
>;

type Received = Omit<ContentRecommendation, '__typename'> | null | undefined;

interface CategoryAdvice {
  categoryId?: string;
  forcedCategory: boolean;
  categoryCR?: Received;
}

/** The server's advice on the cover photo. */
export interface ItemAdvice extends CategoryAdvice {
  title?: string;
  titleCR?: Received;
  description?: string;
  descriptionCR?: Received;
  prohibited?: PhoenixItem['prohibited'];
}

export interface ItemPriceAdvice extends PriceAdvice, CategoryAdvice {
  priceCR?: Received;
}

/** Vehicles are posted step by step: they need more than a photo tells. */
const VEHICLES = new Set(['5.1', '5.2', '5.3', '5.7']);

const intoCategory = (item: PhoenixItem, categoryId: string): Partial<PhoenixItem> => ({
  categoryId,
  invalidCategory: item.invalidCategory || VEHICLES.has(categoryId),
});

const defined = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<Fields>;

export function convertContentRecommendation(
  advice: Received,
  requested: Date,
): ClientRecommendation | undefined {
  if (!advice) return undefined;
  const { recommendationServerRenderTimeMS, ...received } = advice;
  return {
    ...received,
    recommendationId: advice.recommendationId || undefined,
    recommendedContent: advice.recommendedContent || undefined,
    recommendationSignature: advice.recommendationSignature ?? '',
    recommendationServerRenderTime: recommendationServerRenderTimeMS || undefined,
    recommendationClientRenderTime: Date.now() - requested.getTime(),
    recommendationClientRequestTimestamp: requested.toISOString(),
  };
}

/** Lays the advice on the photo over the item, except over texts that the seller has written. */
export function takeItemAdvice(item: PhoenixItem, advice: ItemAdvice, requested: Date): PhoenixItem {
  // Advice on a prohibited item holds nothing else that counts.
  if (advice.prohibited) return { ...item, markedAsProhibited: true, prohibited: advice.prohibited };

  const isOwn = (text: string, recommended = '') => text !== recommended;
  const title = isOwn(item.title, item.titleRecommendation) ? undefined : advice.title;
  const description = isOwn(item.description, item.descriptionRecommendation)
    ? undefined
    : advice.description;
  return {
    ...item,
    ...defined({
      title,
      titleRecommendation: title,
      titleCR: title ? convertContentRecommendation(advice.titleCR, requested) : undefined,
      description,
      descriptionRecommendation: description,
      descriptionCR: description ? convertContentRecommendation(advice.descriptionCR, requested) : undefined,
      categoryCR: convertContentRecommendation(advice.categoryCR, requested),
    }),
    ...(advice.categoryId && intoCategory(item, advice.categoryId)),
    forcedCategory: item.forcedCategory || advice.forcedCategory,
  };
}

/** Lays the advice on the price over the item. It may know a better category, whose price is then asked for anew. */
export function takePriceAdvice(item: PhoenixItem, advice: ItemPriceAdvice, requested: Date): PhoenixItem {
  const { categoryId, forcedCategory, categoryCR, priceCR, ...priceRecommendation } = advice;
  const movesCategory =
    categoryId !== undefined && categoryId !== item.categoryId && !item.categoryChangedByUser;
  const price = !item.priceChangedByUser && priceRecommendation.recommendedPrice;
  return {
    ...item,
    ...(!movesCategory && { priceRecommendation, ...(price && { price }) }),
    ...(categoryId &&
      (movesCategory || forcedCategory) && {
        ...intoCategory(item, categoryId),
        forcedCategory,
      }),
    ...defined({
      priceCR: convertContentRecommendation(priceCR, requested),
      categoryCR: convertContentRecommendation(categoryCR, requested),
    }),
  };
}

export function takeEdits(item: PhoenixItem, edits: Partial<EditedFields>): PhoenixItem {
  const edited = { ...item, ...edits };
  return {
    ...edited,
    ...intoCategory(item, edited.categoryId),
    priceChangedByUser: item.priceChangedByUser || edited.price !== item.price,
    categoryChangedByUser: item.categoryChangedByUser || edited.categoryId !== item.categoryId,
  };
}

/** Uploaded photos are found by the id of their square version. */
export const mergeUploadedPhotos = (item: PhoenixItem, uploads: readonly UploadedPhoto[]): PhoenixItem => ({
  ...item,
  images: item.images.map((image) => {
    const uploaded = uploads.find(({ id }) => id === image.square.id);
    return uploaded ? { ...image, square: { ...image.square, uploaded } } : image;
  }),
});
