import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigatorProps,
  type MaterialTopTabTypeBag,
} from '@react-navigation/material-top-tabs';
import { createNavigatorFactory, type ParamListBase, type TypedNavigator } from '@react-navigation/native';
import { ScreenFocus } from './ScreenFocus';

const BaseTabs = createMaterialTopTabNavigator();

const TopTabNavigator = (props: MaterialTopTabNavigatorProps) => (
  <BaseTabs.Navigator screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>} {...props} />
);

/** Tabs at the top of a screen, between which one swipes. To be called once, outside of components. */
export function createTopTabNavigator<ParamList extends ParamListBase = ParamListBase>(): TypedNavigator<
  MaterialTopTabTypeBag<ParamList>
> {
  return createNavigatorFactory(TopTabNavigator)();
}
