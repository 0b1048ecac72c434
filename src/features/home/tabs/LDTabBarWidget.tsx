import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useEffect } from 'react';
import { useBottomTab } from '@/frame/bottom-tab/BottomTabProvider';
import { getTabBarAnimationDuration, TabBarEasing } from '@/frame/bottom-tab/tabBarAnimation';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import {
  Animated,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/kit/core/motion';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDTabBarButton } from './LDTabBarButton';
import { useGetBadgeAmount } from './useGetBadgeAmount';
import { useTabPress } from './useTabPress';

/** The five tabs at the lower edge. They slide away while a list is read downwards. */
export const LDTabBarWidget = memo(({ state, descriptors, navigation }: BottomTabBarProps) => {
  const styles = useStyles();
  const isDark = useTheme().palette.type === 'dark';
  const { totalHeight, paddingTop, paddingBottom } = useBottomTabBarStyle();
  const { showBottomTabBar } = useBottomTab();
  const { getBadgeAmount } = useGetBadgeAmount();
  const pressTab = useTabPress({ state, navigation });

  useEffect(() => {
    showBottomTabBar.set(true);
  }, [state.index, showBottomTabBar]);

  const away = useSharedValue(0);
  useAnimatedReaction(
    () => showBottomTabBar.get(),
    (isShown) =>
      away.set(withTiming(isShown ? 0 : 1, { duration: getTabBarAnimationDuration(), easing: TabBarEasing })),
  );

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: away.get() * totalHeight }] }));

  return (
    <Animated.View
      role="tablist"
      testID="tab-bar-widget"
      style={[
        styles.bar,
        isDark ? styles.border : styles.shadow,
        { height: totalHeight, paddingTop, paddingBottom },
        slide,
      ]}
    >
      {state.routes.map((route, index) => {
        const options = descriptors[route.key]?.options;
        return (
          <LDTabBarButton
            key={route.key}
            label={options?.title ?? route.name}
            renderIcon={options?.tabBarIcon}
            focused={index === state.index}
            badgeAmount={getBadgeAmount(route.name)}
            onPress={() => pressTab(route)}
            testId="tab-bar-widget"
          />
        );
      })}
    </Animated.View>
  );
});

const useStyles = makeStyles(({ palette, spacing }) => ({
  bar: {
    position: 'absolute',
    bottom: 0,
    zIndex: 1,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
  border: { borderTopWidth: 1, borderTopColor: palette.secondary.main },
  shadow: { boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.15)' },
}));
