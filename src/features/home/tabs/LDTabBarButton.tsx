import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Badge } from '@/kit/core/Badge';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type BadgeAmount, DOT, getBadgeProps } from './badge';
import { tabHintMessage, unreadTabMessage } from './ldTabNavigator.messages';

const ICON_SIZE = 24;

export interface LDTabBarButtonProps {
  focused: boolean;
  onPress: () => void;
  renderIcon?: (props: { focused: boolean; color: string; size: number }) => ReactNode;
  badgeAmount?: BadgeAmount;
  label: string;
  testId?: string;
}

export function LDTabBarButton({
  focused,
  onPress,
  renderIcon,
  badgeAmount,
  label,
  testId = 'ld-tab-navigator',
}: LDTabBarButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { text } = useTheme().palette;
  const { height } = useBottomTabBarStyle();
  const color = focused ? text.link : text.secondary;
  const icon = renderIcon?.({ focused, color, size: ICON_SIZE });
  const labelId = `${testId}.tab.${label.toLowerCase()}`;
  return (
    <ButtonBase
      role="tab"
      aria-selected={focused}
      aria-label={
        badgeAmount && badgeAmount !== DOT
          ? formatMessage(unreadTabMessage, { label, count: badgeAmount })
          : label
      }
      accessibilityHint={formatMessage(tabHintMessage, { screen: label })}
      onClick={onPress}
      cx={[styles.button, { height }]}
      testId={`${labelId}.touchable-opacity`}
    >
      <Box>{badgeAmount ? <Badge {...getBadgeProps(badgeAmount)}>{icon}</Badge> : icon}</Box>
      <Text
        variant={focused ? 'tertiaryBody1' : 'tertiaryBody2'}
        noWrap
        maxFontSizeMultiplier={1.2}
        cx={{ color }}
        testId={labelId}
      >
        {label}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(() => ({
  button: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
}));
