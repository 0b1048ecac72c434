import { ActionSheetIOS, type ActionSheetIOSOptions } from 'react-native';
import { openMenus } from './openMenus';

/** The iPhone's own list of choices. */
export function showSystemSheet(options: ActionSheetIOSOptions, callback: (index: number) => void) {
  const forget = openMenus.add(() => {
    forget();
    ActionSheetIOS.dismissActionSheet();
    // The phone reports only choices, and says nothing of a sheet that the app takes away.
    if (options.cancelButtonIndex !== undefined) callback(options.cancelButtonIndex);
  });
  ActionSheetIOS.showActionSheetWithOptions(options, (index) => {
    forget();
    callback(index);
  });
}
