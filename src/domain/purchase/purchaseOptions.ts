import type { PurchaseOptionFragment } from '@/graphql/generated/paid-posting';
import { PurchaseProductType } from '@/graphql/generated/schema';

export type PurchaseOption = PurchaseOptionFragment;

type Options = readonly PurchaseOption[];

/** SKU, the store's name of what an option sells; a contact option has none. */
export const skuOf = (option: PurchaseOption | undefined) =>
  option?.productInfo?.paymentDataIos?.sku || option?.productInfo?.paymentDataAndroid?.sku || undefined;

/** Option key: tells options apart, also over two answers of the server. */
export const optionKey = (option: PurchaseOption | undefined): string =>
  skuOf(option) ?? (option?.productInfo?.link?.href || '');

export const isContactSalesSelected = (option: PurchaseOption | undefined): boolean =>
  option?.productInfo?.type === PurchaseProductType.Contact;

export const isSubscription = (option: PurchaseOption | undefined): boolean =>
  option?.productInfo?.type === PurchaseProductType.ListingSubscription;

export const findSameOption = (options: Options, wanted: PurchaseOption | undefined) =>
  wanted &&
  options.find(
    (option) =>
      option.productInfo?.type === wanted.productInfo?.type && optionKey(option) === optionKey(wanted),
  );

/** First choice: what is chosen before the seller chooses. */
export const findFirstChoice = (options: Options) =>
  options.find(({ selected, preferred }) => selected && preferred) ??
  options.find(({ preferred }) => preferred);
