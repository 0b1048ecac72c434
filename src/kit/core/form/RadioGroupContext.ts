import { createContext } from 'react';

interface Group {
  value?: string;
  choose: (value: string) => void;
}

/** What a choice knows of the group around it. */
export const RadioGroupContext = createContext<Group | undefined>(undefined);
