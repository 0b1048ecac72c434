import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';

export interface HomeTabBarIconProps {
  focused: boolean;
  color: string;
}

/** Vertical's icon: filled while its tab is on show. */
export const createHomeTabBarIcon =
  (Outlined: SvgIconComponent, Filled: SvgIconComponent) =>
  ({ focused, color }: HomeTabBarIconProps) => {
    const Icon = focused ? Filled : Outlined;
    return <Icon htmlColor={color} />;
  };
