import { LDTextInputAccessoryBar } from './LDTextInputAccessoryBar';

/** As a field's `keyboardBar`: "Done" puts the keyboard away. */
export const doneBar = (id: string) => <LDTextInputAccessoryBar inputAccessoryViewID={id} />;
