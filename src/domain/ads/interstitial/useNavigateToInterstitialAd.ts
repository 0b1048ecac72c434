import { type NavigationAction, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useE2EContext } from '@/config/E2EContext';
import { AdsRoute } from '@/navigation/routes/premium';
import { hasInterstitialAdShownVar } from '../manager/adState';
import { useAdModulesProvider } from '../modules/AdModulesContext';
import { AdPlacementTypes, type InterstitialLocation } from '../modules/adModules';
import { getInterstitialAdCacheEntry } from './interstitialCache';
import { openOfferWallVar } from './interstitialModal';

/** Moves without a source are the router's own, and something waits for their end. */
const isWayBack = ({ type, source }: NavigationAction) =>
  type === 'GO_BACK' || (type === 'POP' && source !== undefined);

/** Shows an ad over the whole screen to people who go back from here, if one was loaded in time. */
export function useNavigateToInterstitialAd(
  interstitialLocation: InterstitialLocation,
  shouldShow: boolean,
  originScreen: string,
) {
  const navigation = useNavigation();
  const { offerWallModule } = useAdModulesProvider();
  const { shouldShowInterstitialAd = shouldShow } = useE2EContext();
  /** For screens that have a question of their own for people who leave. */
  const didNavigateToInterstitialRef = useRef(false);

  const onRemove = useEffectEvent((action: NavigationAction, stay: () => void) => {
    if (!shouldShowInterstitialAd || !isWayBack(action) || hasInterstitialAdShownVar()) return;
    if (offerWallModule && interstitialLocation === AdPlacementTypes.InterstitialIDBB) {
      openOfferWallVar({ adModule: offerWallModule, originScreenName: originScreen });
      return;
    }
    if (!getInterstitialAdCacheEntry(interstitialLocation)) return;
    stay();
    didNavigateToInterstitialRef.current = true;
    navigation.dispatch(
      StackActions.replace(AdsRoute.InterstitialAd, { interstitialLocation, originScreen }),
    );
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) =>
        onRemove(event.data.action, () => event.preventDefault()),
      ),
    [navigation],
  );
  return { didNavigateToInterstitialRef };
}
