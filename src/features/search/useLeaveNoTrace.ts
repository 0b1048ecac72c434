import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';

const NAME = CoreRoute.SearchSuggestionNavigator;

const areTabsCovered = () => {
  const { routes = [] } = navigationRef.getRootState() ?? {};
  return routes.at(-1)?.name !== CoreRoute.RootBottomTab;
};

/**
 * Takes the search out of its stack once people have gone on from it: back from the results leads to where the
 * search began. What only covers it, such as a dialog or the sign-in, leaves it and the typed text in place.
 */
export function useLeaveNoTrace() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  useEffect(() => {
    const leave = () => {
      const state = navigation.getState();
      const routes = state.routes.filter(({ name }) => name !== NAME);
      const index = state.index - (state.routes.length - routes.length);
      if (routes.length === state.routes.length || index < 0) return;
      navigation.dispatch({ ...CommonActions.reset({ ...state, routes, index }), target: state.key });
    };
    const subscriptions = [
      navigation.addListener('blur', () => {
        if (!areTabsCovered()) leave();
      }),
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.routes[state.index]?.name !== NAME) leave();
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);
}
