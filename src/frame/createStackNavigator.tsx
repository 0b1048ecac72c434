import type { ParamListBase } from '@react-navigation/native';
import {
  createStackNavigator as createBaseStackNavigator,
  type StackNavigatorProps,
} from '@react-navigation/stack';
import type { ComponentProps } from 'react';

/** Navigating to a screen that is already on the stack returns to it instead of opening a second one. */
const returnToOpenScreens: NonNullable<StackNavigatorProps['UNSTABLE_router']> = (original) => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});

/**
 * Every stack of the app is made here. Give a screen that shows one person, item or chat a `getId`: a second one
 * then gets a screen of its own, and an open one is returned to.
 */
export function createStackNavigator<ParamList extends ParamListBase = ParamListBase>() {
  const Stack = createBaseStackNavigator<ParamList>();

  function Navigator(props: ComponentProps<typeof Stack.Navigator>) {
    return <Stack.Navigator UNSTABLE_router={returnToOpenScreens} {...props} />;
  }

  return { Navigator, Screen: Stack.Screen, Group: Stack.Group };
}
