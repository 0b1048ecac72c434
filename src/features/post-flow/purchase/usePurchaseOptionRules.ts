import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import type { PaywallPlace } from '@/domain/purchase/PaywallLegalCopy';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { findSameOption, optionKey, type PurchaseOption } from '@/domain/purchase/purchaseOptions';
import { LDNavigation } from '@/navigation/LDNavigation';
import { PaywallRoute } from '@/navigation/routes/premium';

/** Keeps the choice among the options of the screen that is on top, and logs what is offered there. */
export function usePurchaseOptionRules(options: readonly PurchaseOption[] = [], place: PaywallPlace) {
  const isFocused = useIsFocused();
  const { purchasePostData, selectedPurchaseOption, selectPurchaseOption } = usePurchasePost();
  const { trackPurchasePostOptionShown } = usePurchasePostAnalytics(place);
  const offered = options.map(optionKey).join('\n');

  const logOffered = useEffectEvent(() => {
    for (const option of options) trackPurchasePostOptionShown(optionKey(option) || undefined);
  });
  useEffect(() => {
    if (offered) logOffered();
  }, [offered]);

  const canChoose = Boolean(offered || selectedPurchaseOption);
  const isChosenElsewhere = isFocused && canChoose && !findSameOption(options, selectedPurchaseOption);
  const choose = useEffectEvent(() => selectPurchaseOption(options[0]));
  useEffect(() => {
    if (isChosenElsewhere) choose();
  }, [isChosenElsewhere]);

  const forceUpsell = purchasePostData?.overview?.forceUpsell;
  const showUpsell = useEffectEvent(() =>
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(PaywallRoute.ForceUpsell, { forceUpsell }),
    ),
  );
  const mustUpgrade = isFocused && Boolean(forceUpsell);
  useEffect(() => {
    if (mustUpgrade) showUpsell();
  }, [mustUpgrade]);
}
