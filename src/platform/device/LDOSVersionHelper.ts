import { OS } from './os';

export const LDOSVersionHelper = {
  /** True on every iPhone that can run the app. */
  isIOS14OrAbove: () => OS === 'ios',
};
