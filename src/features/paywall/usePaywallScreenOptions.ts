import { useState } from 'react';
import { toPaywallTiles } from '@/domain/purchase/paywallTiles';
import { optionKey, type PurchaseOption } from '@/domain/purchase/purchaseOptions';

const SHORT_LIST = 2;

interface PaywallOptions {
  displayFullOptions: boolean;
  purchaseOptions: readonly PurchaseOption[];
}

/** The choice on one of the two pages; each begins with what the server has chosen. */
export function usePaywallScreenOptions({ displayFullOptions, purchaseOptions }: PaywallOptions) {
  const [selectedKey, setSelectedKey] = useState<string>();
  const preferred = purchaseOptions.filter((option) => option.preferred);
  const shortList = preferred.length ? preferred : purchaseOptions.slice(0, SHORT_LIST);
  const shown = displayFullOptions ? purchaseOptions : shortList;
  return {
    verticalPurchaseTileOptions: toPaywallTiles(shown),
    selectedOption:
      shown.find((option) => optionKey(option) === selectedKey) ??
      shown.find(({ selected }) => selected) ??
      shown[0],
    handleSelectOption: setSelectedKey,
    hideSeeMoreOptions: shown.length === purchaseOptions.length,
  };
}
