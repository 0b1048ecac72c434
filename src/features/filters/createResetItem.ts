import { translate } from '@/config/texts/translate';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import type { NavigationBarItem } from '@/kit/native/LDNavigationBar';

/** The button of a bar that takes filters back. It pales while there is nothing to take back. */
export const createResetItem = (canReset: boolean, reset: () => void): NavigationBarItem => ({
  title: translate(commonActions.reset),
  tint: canReset ? 'link' : 'secondary',
  suffixTestID: '.clear',
  pressHandler: () => {
    if (canReset) reset();
  },
});
