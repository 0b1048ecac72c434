import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAccessibility } from '../useAccessibility';
import { addKeywordMessage, removeKeywordMessage } from './keywords.messages';

export interface KeywordsOptions {
  /** The suggestions. */
  keywords: readonly string[];
  /** With all chosen keywords, at first and after every change. */
  onChange: (chosen: readonly string[]) => void;
  /** What is chosen at first. */
  selected?: readonly string[];
  /** Whether others than the suggestions can be chosen. */
  allowCustom?: boolean;
  /** The field doesn't stop there: `onMaxReached` tells when the count comes to it or passes it. */
  max?: number;
  onMaxReached?: (kind: 'reach' | 'above' | 'below') => void;
  onInputChange?: (text: string) => void;
}

const NOTHING: readonly string[] = [];

/** By how many the count lies above the maximum. */
const kinds = new Map<number, 'reach' | 'above' | 'below'>([
  [0, 'reach'],
  [1, 'above'],
  [-1, 'below'],
]);

/** The typed text, what it suggests, and what has been chosen. */
export function useKeywords({
  keywords,
  onChange,
  selected = NOTHING,
  allowCustom = true,
  max,
  onMaxReached,
  onInputChange,
}: KeywordsOptions) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState(selected);
  const typed = text.trim().toLowerCase();
  const isSuggested = (keyword: string) =>
    typed !== '' && keyword.toLowerCase().includes(typed) && !chosen.includes(keyword);

  const report = useEffectEvent(() => onChange(chosen));
  useEffect(() => report(), [chosen]);
  const reportText = useEffectEvent(() => onInputChange?.(text));
  useEffect(() => reportText(), [text]);
  const reportCount = useEffectEvent(() => {
    const kind = max ? kinds.get(chosen.length - max) : undefined;
    if (kind) onMaxReached?.(kind);
  });
  useEffect(() => reportCount(), [chosen, max]);

  return {
    text,
    setText,
    chosen,
    suggestions: [...new Set(keywords)].filter(isSuggested),

    add(entry: string) {
      const keyword = entry.trim();
      if (!keyword || (!allowCustom && !keywords.includes(keyword))) return;
      if (!chosen.includes(keyword)) {
        setChosen([...chosen, keyword]);
        setMessage(formatMessage(addKeywordMessage, { keyword }));
      }
      setText('');
    },

    remove(keyword: string) {
      setMessage(formatMessage(removeKeywordMessage, { keyword }));
      setChosen(chosen.filter((other) => other !== keyword));
    },
  };
}
