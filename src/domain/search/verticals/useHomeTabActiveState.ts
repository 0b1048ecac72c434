import type { ParamListBase, TabNavigationState } from '@react-navigation/native';
import { useHomeTabScreenTabs } from './useHomeTabScreenTabs';

type TabState = Pick<TabNavigationState<ParamListBase>, 'index' | 'routes'>;

/** Vertical tabs: what a strip shows of its navigator, the offered ones in the person's order. */
export function useHomeTabActiveState({ index, routes }: TabState): TabState {
  const tabs = useHomeTabScreenTabs();
  const shown = tabs.flatMap(({ name }) => routes.find((route) => route.name === name) ?? []);
  return { index: shown.findIndex(({ name }) => name === routes[index]?.name), routes: shown };
}
