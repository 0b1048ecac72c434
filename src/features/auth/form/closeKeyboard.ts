import { Keyboard } from 'react-native';

/** For a field that is complete. */
export const closeKeyboard = () => Keyboard.dismiss();
