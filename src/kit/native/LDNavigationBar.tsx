import type { ReactElement, ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type LocalSVGSource, resizeIcon } from './icons/createLDIcon';
import { LDClickableOpacity } from './LDClickableOpacity';
import { LDSVG } from './LDSVG';
import { LDText } from './LDText';
import { NAVIGATION_BAR_HEIGHT, NAVIGATION_BAR_HEIGHT_ICON } from './navigationBarHeight';
import { type BackgroundType, useColorForBackgroundColor } from './theme/backgroundColors';
import { type TextColor, useColorForTextColor } from './theme/textColors';

/** An icon without a title needs a label. */
type ItemContent =
  | { title: string; icon?: LocalSVGSource; accessibilityLabel?: string }
  | { title?: undefined; icon: LocalSVGSource; accessibilityLabel: string };

export type NavigationBarItem = ItemContent & {
  tint?: TextColor;
  pressHandler: () => void;
  /** Test id suffix, such as ".back", after the bar's own id. */
  suffixTestID: string;
};

export interface LDNavigationBarProps {
  title?: string;
  /** Element in place of the title. */
  navIcon?: ReactElement;
  /** Ways back or out, only for bars of inner screens. */
  leftItems?: readonly NavigationBarItem[];
  rightItems?: readonly NavigationBarItem[];
  /** Comes after the right items. */
  extraRightActions?: ReactNode;
  /** The bar of a stack's first screen has a large title. */
  isRootNavBar?: boolean;
  barBackgroundTint?: BackgroundType;
  titleTint?: TextColor;
  /** Tint of items without one of their own. */
  barItemsTint?: TextColor;
  baseTestID?: string;
}

export function LDNavigationBar({
  title,
  navIcon,
  leftItems = [],
  rightItems = [],
  extraRightActions,
  isRootNavBar = false,
  barBackgroundTint = 'primary',
  titleTint = 'primary',
  barItemsTint = 'link',
  baseTestID = 'ucl',
}: LDNavigationBarProps) {
  if (isRootNavBar && leftItems.length > 0) {
    throw new Error('You cannot pass left bar button items to a root navigation bar');
  }
  const styles = useStyles();
  const testID = `${baseTestID}.navigation-bar`;
  const group = { tint: barItemsTint, barTestID: testID };
  const hasRightGroup = rightItems.length > 0 || Boolean(extraRightActions);

  return (
    <ScreenHeader
      gutter
      title={navIcon ?? title}
      TitleProps={{ cx: { color: useColorForTextColor(titleTint) }, testId: `${testID}.title` }}
      variant={isRootNavBar ? 'primary' : 'secondary'}
      align={isRootNavBar ? 'left' : 'center'}
      leftAction={
        leftItems.length > 0 && (
          <Box testId={`${testID}.left-items`} cx={styles.group}>
            <Items {...group} items={leftItems} />
          </Box>
        )
      }
      rightAction={
        hasRightGroup && (
          <Box testId={`${testID}.right-items`} cx={styles.group}>
            <Items {...group} items={rightItems} isRight />
            {extraRightActions}
          </Box>
        )
      }
      cx={[
        styles.bar,
        {
          height: navIcon ? NAVIGATION_BAR_HEIGHT_ICON : NAVIGATION_BAR_HEIGHT,
          backgroundColor: useColorForBackgroundColor(barBackgroundTint),
        },
      ]}
      testId={testID}
    />
  );
}

interface ItemsProps {
  items: readonly NavigationBarItem[];
  tint: TextColor;
  barTestID: string;
  isRight?: boolean;
}

function Items({ items, tint: barTint, barTestID, isRight = false }: ItemsProps) {
  const styles = useStyles();
  return items.map(({ title, icon, tint = barTint, pressHandler, suffixTestID, accessibilityLabel }) => (
    <LDClickableOpacity
      key={suffixTestID}
      accessibilityLabel={accessibilityLabel}
      baseTestID={barTestID + suffixTestID}
      onClick={pressHandler}
      leadsBack={!isRight}
      style={[styles.item, isRight && styles.rightItem]}
    >
      {icon && <LDSVG localSVG={resizeIcon(icon, 24)} tint={tint} />}
      {title ? (
        <LDText textType="primaryBody1" color={tint} maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {title}
        </LDText>
      ) : null}
    </LDClickableOpacity>
  ));
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  bar: { justifyContent: 'center', flexShrink: 0 },
  group: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  item: {
    minWidth: 44,
    height: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
  },
  /** The outer icon stands in line with the content below it. */
  rightItem: { justifyContent: 'flex-end' },
}));
