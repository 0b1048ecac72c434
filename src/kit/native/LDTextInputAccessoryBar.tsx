export interface LDTextInputAccessoryBarProps {
  /** Id that the screen's fields name as well, to get this bar. */
  inputAccessoryViewID: string;
  /** Button title; "Done" by default. */
  title?: string;
  /** Called by the button; by default it puts the keyboard away. */
  onPress?: () => void;
}

/** No bar on Android: its keyboards have a key that puts them away. */
export const LDTextInputAccessoryBar = (_: LDTextInputAccessoryBarProps) => null;
