import { createContext, type PropsWithChildren, use, useState } from 'react';
import { useIntl } from 'react-intl';
import type { LDButtonType } from '@/kit/native/LDButton';
import { returnMessages } from './returns.messages';

type Typed = readonly [text: string, change: (text: string) => void];

const ReasonContext = createContext<Typed | undefined>(undefined);

/** Keeps what is typed until the flow closes: people go back a page to look at the item once more. */
export function ReasonProvider({ children }: PropsWithChildren) {
  return <ReasonContext value={useState('')}>{children}</ReasonContext>;
}

/**
 * What one side of a return writes to the other. The button looks ready once something is typed; it takes presses before,
 * to say what is missing.
 */
export function useReason() {
  const { formatMessage } = useIntl();
  const own = useState('');
  const [reason, setReason] = use(ReasonContext) ?? own;
  const [isMissed, setIsMissed] = useState(false);
  const buttonType: LDButtonType = reason ? 'primary' : 'disabled';
  return {
    reason,
    buttonType,
    /** Tells whether there is something to send, and people if there isn't. */
    checkReason: () => {
      setIsMissed(!reason);
      return Boolean(reason);
    },
    input: {
      text: reason,
      error: isMissed ? formatMessage(returnMessages.addDescription) : undefined,
      onChange: (text: string) => {
        setReason(text);
        setIsMissed(false);
      },
    },
  };
}
