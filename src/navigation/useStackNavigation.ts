import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteArguments } from './routes/route';

type Open = <Name extends string>(route: Name, ...params: RouteArguments<Name>) => void;

type StackNavigation = Omit<StackNavigationProp<ParamListBase>, 'navigate' | 'push' | 'replace'> &
  Record<'navigate' | 'push' | 'replace', Open>;

/** The moves of the stack around a screen, which check the parameters of routes that know theirs. */
export const useStackNavigation = (): StackNavigation => useNavigation<StackNavigationProp<ParamListBase>>();
