import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAccessibility } from '../useAccessibility';
import { addKeywordMessage, removeKeywordMessage } from './keywords.messages';

export interface KeywordsOptions {
  /** Suggested keywords. */
  keywords: readonly string[];
  /** Called with all chosen keywords, at first and after every change. */
  onChange: (chosen: readonly string[]) => void;
  /** Keywords chosen at first. */
  selected?: readonly string[];
  /** Allows keywords that aren't suggested. */
  allowCustom?: boolean;
  /** Maximum that doesn't stop the field: `onMaxReached` tells when the count is at it or one beside it. */
  max?: number;
  onMaxReached?: (kind: 'reach' | 'above' | 'below') => void;
  onInputChange?: (text: string) => void;
}

const NOTHING: readonly string[] = [];

/** What `onMaxReached` is told, by how far the count lies above the maximum. */
const kinds = new Map<number, 'reach' | 'above' | 'below'>([
  [0, 'reach'],
  [1, 'above'],
  [-1, 'below'],
]);

/** State of a keyword field: the typed text, what it suggests, and what has been chosen. */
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
