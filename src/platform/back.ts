import { BackHandler } from 'react-native';

/** Answers true when it has dealt with the press. */
export type BackPressHandler = () => boolean;

/** The phone's back key. The handler added last is asked first. */
export const back = {
  addHandler: (handler: BackPressHandler): (() => void) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  exitApp: (): void => BackHandler.exitApp(),
};
