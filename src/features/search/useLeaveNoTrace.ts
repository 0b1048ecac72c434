import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { LDAnimationType } from '@/kit/native/animation';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';

const NAME = CoreRoute.SearchSuggestionNavigator;

/** Milliseconds until the screen that covers the search has come to rest. */
const COVERED_AFTER = LDAnimationType.Opens + 50;

const areTabsCovered = () => {
  const { routes = [] } = navigationRef.getRootState() ?? {};
  return routes.at(-1)?.name !== CoreRoute.RootBottomTab;
};

/**
 * Takes the search out of its stack once people have gone on from it: back from the results leads to where the
 * search began. What only covers it, such as a dialog or the sign-in, leaves it and the typed text in place.
 * It stays until the next screen covers it, or the first page would show through meanwhile.
 */
export function useLeaveNoTrace() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const leave = () => {
      clearTimeout(timer);
      timer = undefined;
      const state = navigation.getState();
      const routes = state.routes.filter(({ name }) => name !== NAME);
      const index = state.index - (state.routes.length - routes.length);
      if (routes.length === state.routes.length || index < 0) return;
      navigation.dispatch({ ...CommonActions.reset({ ...state, routes, index }), target: state.key });
    };
    const leaveOnceCovered = () => {
      clearTimeout(timer);
      timer = setTimeout(leave, COVERED_AFTER);
    };
    const subscriptions = [
      // People who come back before the search was covered make it leave at once.
      navigation.addListener('focus', () => {
        if (timer !== undefined) leave();
      }),
      navigation.addListener('blur', () => {
        if (!areTabsCovered()) leaveOnceCovered();
      }),
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.routes[state.index]?.name !== NAME) leaveOnceCovered();
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);
}
