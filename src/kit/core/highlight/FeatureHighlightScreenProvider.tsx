import { createContext, type ReactNode, use, useState } from 'react';
import { FeatureHighlightOverlay, type Highlight } from './FeatureHighlightOverlay';

interface FeatureHighlights {
  visible: boolean;
  closeFeatureHighlight: () => void;
  showFeatureHighlight: (highlight: Highlight) => void;
}

const HighlightContext = createContext<FeatureHighlights>({
  visible: false,
  closeFeatureHighlight: () => undefined,
  showFeatureHighlight: () => undefined,
});

/** The highlight of the surrounding screen. Close it when the screen loses the focus. */
export const useFeatureHighlight = () => use(HighlightContext);

/** Shows over a screen what is new on it, one thing at a time. */
export function FeatureHighlightScreenProvider({ children }: { children: ReactNode }) {
  const [highlight, setHighlight] = useState<Highlight>();
  const close = () => setHighlight(undefined);
  return (
    <HighlightContext
      value={{
        visible: highlight !== undefined,
        closeFeatureHighlight: close,
        showFeatureHighlight: setHighlight,
      }}
    >
      {children}
      {highlight && <FeatureHighlightOverlay {...highlight} onClose={close} />}
    </HighlightContext>
  );
}
