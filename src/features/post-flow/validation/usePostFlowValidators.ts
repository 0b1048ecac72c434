import { translate } from '@/config/texts/translate';
import { CategoryLevel } from '@/domain/categories/categoryTree';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { hasPlace } from '@/domain/location/LocationDetails';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { PostFlowValidationKey } from '../flow/PostFlowViewModel';
import { validationMessages } from './validation.messages';

type Validator = (draft: ListingDraft) => string | undefined;

/** The rules of posting. Each answers what is wrong, or nothing. */
export function usePostFlowValidators() {
  const { isCategoryLeafNode, getCategoryLevel } = useCategoryTaxonomy();

  const isCategoryAllowed = (categoryId: string | undefined) =>
    Boolean(categoryId) &&
    (isCategoryLeafNode(categoryId ?? '') || getCategoryLevel(categoryId ?? '') === CategoryLevel.L2);

  const required = (key: keyof typeof validationMessages, isGiven: boolean) =>
    isGiven ? undefined : translate(validationMessages[key]);

  const validators: Record<PostFlowValidationKey, Validator> = {
    photos: ({ coverPhotoOriginal }) => required('photos', coverPhotoOriginal !== undefined),
    title: ({ title }) => required('title', Boolean(title?.trim())),
    description: () => undefined,
    category: ({ categoryId }) => required('category', isCategoryAllowed(categoryId)),
    price: ({ price }) => required('price', price !== undefined),
    location: ({ location }) => required('location', hasPlace(location)),
    shippingParcel: ({ shippingEnabled, parcelId }) =>
      required('shippingParcel', !shippingEnabled || Boolean(parcelId)),
  };

  return { validators, isCategoryAllowed };
}
