import { createContext, type PropsWithChildren, useContext, useState } from 'react';

const DetailsContext = createContext({ focusedAttribute: '', setFocusedAttribute: (_title: string) => {} });

/** Knows which row was pressed last. */
export const usePostFlowDetails = () => useContext(DetailsContext);

export function PostFlowDetailsProvider({ children }: PropsWithChildren) {
  const [focusedAttribute, setFocusedAttribute] = useState('');
  return <DetailsContext value={{ focusedAttribute, setFocusedAttribute }}>{children}</DetailsContext>;
}
