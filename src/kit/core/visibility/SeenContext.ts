import { createContext } from 'react';

/** What the rows of a list have reported as seen. Rows are recycled, so the memory belongs to the list. */
export const SeenContext = createContext<Set<string> | null>(null);
