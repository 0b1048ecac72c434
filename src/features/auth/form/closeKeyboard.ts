import { Keyboard } from 'react-native';

/** Closes the keyboard once a field is complete. */
export const closeKeyboard = () => Keyboard.dismiss();
