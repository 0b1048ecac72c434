import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { translate } from '@/config/texts/translate';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { screenMessages } from '@/kit/core/screen/screen.messages';
import { LDActionAndroidChevron } from '@/kit/native/icons/LDActionAndroidChevron';
import { LDActionClose } from '@/kit/native/icons/LDActionClose';
import { LDActionLeftChevron } from '@/kit/native/icons/LDActionLeftChevron';
import type { NavigationBarItem } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OS } from '@/platform/device/os';

const backIcons = { android: LDActionAndroidChevron, ios: LDActionLeftChevron };

export const getLDNavigationBackIcon = () => backIcons[OS];

/** Leads back one screen. */
export const getLDNavigationBackButton = (onPress?: () => void): NavigationBarItem => ({
  icon: getLDNavigationBackIcon(),
  accessibilityLabel: translate(screenMessages.back),
  suffixTestID: '.back',
  pressHandler: () => {
    onPress?.();
    LDNavigation.goBack();
  },
});

/** Closes the whole flow that the screen belongs to, and more of them with a count. */
export const getLDNavigationCloseButton = (onPress?: () => void, count?: number): NavigationBarItem => ({
  icon: LDActionClose,
  accessibilityLabel: translate(commonActions.close),
  suffixTestID: '.close',
  pressHandler: () => {
    onPress?.();
    LDNavigation.popRootNavigator(undefined, count);
  },
});

/** Cancel button: closes the whole flow, like the close button. */
export const getLDNavigationCancelButton = (screenName: string, onPress?: () => void): NavigationBarItem => ({
  title: translate(commonActions.cancel),
  suffixTestID: '.cancel',
  pressHandler: () => {
    onPress?.();
    LDAnalyticsNavigation.trackNavigationButtonClick(
      { screenName, elementName: LDNavigatorElementType.Cancel },
      true,
    );
    LDNavigation.popRootNavigator();
  },
});
