import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { createHomeTabBarIcon, type HomeTabBarIconProps } from './createHomeTabBarIcon';
import { findVerticalScreens, type VerticalScreens, verticals } from './verticals';

export interface HomeTabScreenEntry extends Partial<VerticalScreens> {
  name: string;
  options: {
    tabBarIcon: (props: HomeTabBarIconProps) => ReactElement;
    tabBarLabel: string;
    tabBarTestID: string;
  };
}

/** The screens and tabs of all verticals that this build has, whoever sees them. */
export function useHomeTabScreens(): HomeTabScreenEntry[] {
  const { formatMessage } = useIntl();
  return verticals.flatMap(({ name, label, icons, testId }) => {
    const screens = findVerticalScreens(name);
    if (!screens) return [];
    const options = {
      tabBarIcon: createHomeTabBarIcon(...icons),
      tabBarLabel: formatMessage(label),
      tabBarTestID: testId,
    };
    return [{ ...screens, name, options }];
  });
}
