import { createContext, type PropsWithChildren, useContext, useState } from 'react';

const DeepLinkingContext = createContext({ isDeepLink: false });

export const usePostFlowDeepLinkingContext = () => useContext(DeepLinkingContext);

/** Tells the steps that the flow opens at a later one, so that those passed over draw nothing. */
export function PostFlowDeepLinkingProvider({
  isDeepLink,
  children,
}: PropsWithChildren<{ isDeepLink: boolean }>) {
  const [value] = useState({ isDeepLink });
  return <DeepLinkingContext value={value}>{children}</DeepLinkingContext>;
}
