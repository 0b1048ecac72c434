import { optionKey, type PurchaseOption } from './purchaseOptions';

export interface PaywallTile {
  value: string;
  title: string;
  /** Adornment that makes a tile stand out: "Best value". */
  adornment: string;
  price: string;
  postPrice: string;
}

/** Paywall tiles, as they show the options. */
export const toPaywallTiles = (options: readonly PurchaseOption[] | undefined): PaywallTile[] =>
  options?.map((option) => ({
    value: optionKey(option),
    title: `${option.title?.primary ?? ''} ${option.title?.secondary ?? ''}`,
    adornment: option.decorator ?? '',
    price: option.priceToDisplay ?? '',
    postPrice: option.subtitle ?? '',
  })) ?? [];
