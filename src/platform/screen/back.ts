import { BackHandler } from 'react-native';

/** Answers true when it has dealt with the press. */
export type BackPressHandler = () => boolean;

interface Back {
  /** Answers how to take the handler away again. */
  addHandler: (handler: BackPressHandler) => () => void;
  /** Absent where an app can't close itself. */
  exitApp?: () => void;
}

/** The phone's back key. The handler added last is asked first. */
export const back: Back = {
  addHandler: (handler) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  exitApp: () => BackHandler.exitApp(),
};
