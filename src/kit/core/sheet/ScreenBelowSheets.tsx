import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { Box } from '../Box';

const CoverContext = createContext<(() => () => void) | undefined>(undefined);

/** Hides what it holds from Android's screen reader while a sheet lies over it. */
export function ScreenBelowSheets({ children }: { children: ReactNode }) {
  const [sheets, setSheets] = useState(0);
  // The function keeps its identity, so that opening a sheet draws nothing below anew.
  const [cover] = useState(() => () => {
    setSheets((count) => count + 1);
    return () => setSheets((count) => count - 1);
  });
  return (
    <CoverContext value={cover}>
      <Box importantForAccessibility={sheets > 0 ? 'no-hide-descendants' : 'auto'} cx={{ flex: 1 }}>
        {children}
      </Box>
    </CoverContext>
  );
}

export function useCoverScreen(isCovered: boolean) {
  const cover = use(CoverContext);
  useEffect(() => (isCovered ? cover?.() : undefined), [isCovered, cover]);
}
