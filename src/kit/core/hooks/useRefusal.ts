import { useState } from 'react';
import { translate } from '@/config/texts/translate';
import { errorMessages } from '@/data/errors/errors.messages';

/**
 * What the server says against a typed text. It counts only while the field holds the very text that was sent: the
 * answer may come after people have corrected it.
 */
export function useRefusal(text: string) {
  const [refused, setRefused] = useState<{ text: string; message: string }>();
  return {
    refusal: refused?.text === text ? refused.message : undefined,
    refuse: (sent: string, message = translate(errorMessages.description)) =>
      setRefused({ text: sent, message }),
    forgetRefusal: () => setRefused(undefined),
  };
}
