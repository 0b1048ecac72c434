import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

/** Whether a screen can be opened from here: what leads to one that this build lacks isn't drawn. */
export function useHasScreen(route: string): boolean {
  let navigation: NavigationProp<ParamListBase> | undefined = useNavigation<NavigationProp<ParamListBase>>();
  while (navigation && !navigation.getState().routeNames.includes(route)) navigation = navigation.getParent();
  return navigation !== undefined;
}
