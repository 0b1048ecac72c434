import { useNavigationState, useRoute } from '@react-navigation/native';

/**
 * Whether the screen is the chosen one among its tabs, also while another screen lies over them all. What stands above
 * its list has to stay then: taken away, it would let the list jump when people come back.
 */
export function useIsChosenTab() {
  const { key } = useRoute();
  return useNavigationState(({ routes, index }) => routes[index]?.key === key);
}
