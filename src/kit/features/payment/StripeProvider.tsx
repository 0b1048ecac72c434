import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Spinner } from '@/kit/core/Spinner';
import { CardElements, loadCardLibrary, useCardElements } from '@/platform/services/cardElements';
import { createTokens } from './createTokens';

export const StripeContext = createContext<ReturnType<typeof createTokens> | undefined>(undefined);

const fonts = [{ cssSrc: 'https://fonts.googleapis.com/css2?family=Lato:wght@400&display=swap' }];

type Loaded = NonNullable<Awaited<ReturnType<typeof loadCardLibrary>>>;

interface StripeProviderProps {
  /** Publishable key of the card processor. */
  apiKey: string;
  /** Called when the card processor can't be reached. Another key tries again. */
  onError: () => void;
  children: ReactNode;
}

/** Lets the card fields below it make tokens of what is typed, which never enters our own code. */
export function StripeProvider({ apiKey, onError, children }: StripeProviderProps) {
  const [current, setCurrent] = useState<{ apiKey: string; loaded: Loaded }>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isCurrent = true;
    loadCardLibrary(apiKey)
      .catch(() => undefined)
      .then((loaded) => {
        if (!isCurrent) return;
        if (loaded) setCurrent({ apiKey, loaded });
        else fail();
      });
    return () => {
      isCurrent = false;
    };
  }, [apiKey]);

  if (current?.apiKey !== apiKey) {
    return (
      <Box>
        <Spinner />
      </Box>
    );
  }
  return (
    <CardElements key={apiKey} loaded={current.loaded} fonts={fonts}>
      <InternalStripeProvider>{children}</InternalStripeProvider>
    </CardElements>
  );
}

function InternalStripeProvider({ children }: { children: ReactNode }) {
  const { library, elements } = useCardElements();
  return <StripeContext value={createTokens({ library, elements })}>{children}</StripeContext>;
}

export function useStripe() {
  const tokens = useContext(StripeContext);
  if (!tokens) throw new Error('`useStripe` must be used within a `StripeProvider`');
  return tokens;
}
