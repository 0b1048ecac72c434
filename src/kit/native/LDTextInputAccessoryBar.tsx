export interface LDTextInputAccessoryBarProps {
  /** The screen's fields name the same id. */
  inputAccessoryViewID: string;
  /** "Done" without one. */
  title?: string;
  /** Without it the button puts the keyboard away. */
  onPress?: () => void;
}

/** Android's keyboards have a key that puts them away. */
export const LDTextInputAccessoryBar = (_: LDTextInputAccessoryBarProps) => null;
