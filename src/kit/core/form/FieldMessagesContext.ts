import { createContext, use } from 'react';
import { describeField } from './describeField';

/** What a field's frame says about the control inside. */
export interface FieldMessages {
  /** Ids of the elements that show the texts. */
  ids: string[];
  text: string;
  isInvalid: boolean;
}

export const FieldMessagesContext = createContext<FieldMessages | undefined>(undefined);

/** Lets a screen reader say a field's help and error with the control itself, whenever somebody returns to it. */
export function useFieldDescription() {
  const messages = use(FieldMessagesContext);
  return messages && describeField(messages);
}
