export interface LDTextInputAccessoryBarProps {
  /** Id that the bar's field names as well: an iPhone gives a bar to the first field of this id only. */
  inputAccessoryViewID: string;
  /** Button title; "Done" by default. */
  title?: string;
  /** Called by the button; by default it puts the keyboard away. */
  onPress?: () => void;
}

/** No bar on Android: its keyboards have a key that puts them away. */
export const LDTextInputAccessoryBar = (_: LDTextInputAccessoryBarProps) => null;
