import { Platform } from 'react-native';

export type OperatingSystem = 'android' | 'ios';

export const OS: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';

/** Android's API level; 0 on iOS. */
export const apiLevel = typeof Platform.Version === 'number' ? Platform.Version : 0;
