import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { useEffectEvent, useLayoutEffect } from 'react';
import { getStackHeaderHeight, LDStackHeader } from './LDStackHeader';
import type { StackHeaderConfiguration } from './StackHeaderConfiguration';

const toScreenOptions = (configuration: StackHeaderConfiguration): StackNavigationOptions =>
  configuration.hideHeader
    ? { title: configuration.title, headerShown: false }
    : {
        title: configuration.title,
        headerShown: true,
        headerMode: 'screen',
        headerStyle: { height: getStackHeaderHeight(configuration) },
        header: ({ progress }) => <LDStackHeader options={configuration} progress={progress.current} />,
      };

/**
 * Lets a screen's stack draw the header: once as given here, and anew with each `updateHeader`. It stands also while
 * the screen loads or has failed.
 */
export function useStackHeaderConfiguration(initial?: StackHeaderConfiguration) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const updateHeader = (configuration: StackHeaderConfiguration) =>
    navigation.setOptions(toScreenOptions(configuration));

  const start = useEffectEvent(() => {
    if (initial) updateHeader(initial);
  });
  useLayoutEffect(() => start(), []);
  return { updateHeader };
}
