import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { ScrollView } from 'react-native';
import { ButtonBase } from '../ButtonBase';
import { BAR_TEXT_GROWTH } from '../screen/barTextGrowth';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { useTabInSight } from './useTabInSight';

export interface TopTabBarProps extends Pick<MaterialTopTabBarProps, 'descriptors' | 'navigation'> {
  /** Tabs in the strip, which may be fewer than the navigator has, in another order. */
  state: Pick<MaterialTopTabBarProps['state'], 'index' | 'routes'>;
  /** Asked at a press. True says that it has been dealt with: the strip doesn't change the tab then. */
  customTabNavigation?: (routeName: string) => boolean;
}

/** The tabs of a top-tab navigator, with an icon each. One tab alone needs no strip. */
export function TopTabBar({ state, descriptors, navigation, customTabNavigation }: TopTabBarProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { strip, measure } = useTabInSight(state.routes[state.index]?.key);
  if (state.routes.length < 2) return null;
  return (
    <ScrollView
      ref={strip}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {state.routes.map(({ key, name }, index) => {
        const { tabBarIcon, tabBarLabel, tabBarButtonTestID } = descriptors[key]?.options ?? {};
        const focused = index === state.index;
        const color = focused ? palette.text.link : palette.text.secondary;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (focused || event.defaultPrevented || customTabNavigation?.(name)) return;
          navigation.navigate(name);
        };
        return (
          <ButtonBase
            key={key}
            role="tab"
            aria-selected={focused}
            onClick={press}
            onLayout={measure(key)}
            cx={[styles.tab, focused && styles.focused]}
            testId={tabBarButtonTestID}
          >
            {tabBarIcon?.({ focused, color })}
            <Text
              variant="secondaryBody1"
              color="inherit"
              noWrap
              maxFontSizeMultiplier={BAR_TEXT_GROWTH}
              cx={{ color }}
            >
              {typeof tabBarLabel === 'string' ? tabBarLabel : name}
            </Text>
          </ButtonBase>
        );
      })}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  strip: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: palette.divider },
  tabs: { paddingHorizontal: spacing(1) },
  tab: {
    height: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
    paddingHorizontal: spacing(1),
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  focused: { borderBottomColor: palette.primary.main },
}));
