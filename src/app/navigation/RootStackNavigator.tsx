import type { ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { loadScreen } from '@/frame/LazyScreen';
import { fetchLikelyScreens, fetchScreens, renderScreens } from '@/frame/screenTable';
import { CoreRoute } from '@/navigation/routes/core';
import { loadInboxScreen, loadMyListingsScreen } from './RootTabs';
import { homeScreens } from './screens/homeScreens';
import { rootScreens } from './screens/rootScreens';
import { fetchVerticals } from './verticals';

const Root = createStackNavigator<ParamListBase>();
const screens = renderScreens(Root, rootScreens);

/** Delay before further screens are loaded: by then the first one has what it asked for. */
const SETTLING_TIME = 1500;

export function RootStackNavigator() {
  // Onboarding stands alone: without a place there is nothing to show below it.
  const { onboardingNavigationOrder: steps } = useOnboardingFlow();
  const [firstStep = CoreRoute.RootBottomTab] = steps;
  // First steps take seconds: the next is there before people have answered the one on show.
  useEffect(() => fetchScreens(rootScreens, steps), [steps]);
  useEffect(() => {
    const timer = setTimeout(async () => {
      const tabs = [loadInboxScreen, loadMyListingsScreen].map(loadScreen);
      fetchLikelyScreens({ ...rootScreens, ...homeScreens });
      await Promise.allSettled(tabs);
      fetchVerticals();
    }, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);
  return <Root.Navigator initialRouteName={firstStep}>{screens}</Root.Navigator>;
}
