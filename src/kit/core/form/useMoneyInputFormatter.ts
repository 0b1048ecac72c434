import { useState } from 'react';
import { formatMoneyWithRaw, MoneyTrimType } from '@/config/format/money';

const format = (text: string) => formatMoneyWithRaw(text, MoneyTrimType.NoTrim);

interface Selection {
  start: number;
  end: number;
}

const significant = (text: string) => text.replace(/[^\d.]/g, '').length;

/** The place in a formatted text with that many digits behind it. */
const caretBefore = (text: string, digitsBehind: number) => {
  let caret = text.length;
  while (caret > 0 && significant(text.slice(caret)) < digitsBehind) caret -= 1;
  return caret;
};

/** The state of a money input. The caret keeps its digits behind it when separators come and go. */
export function useMoneyInputFormatter(initialText = '') {
  const [moneyText, setMoneyText] = useState(() => format(initialText)?.moneyText ?? '');
  const [selection, setSelection] = useState<Selection>();

  const onMoneyChange = (typed: string) => {
    const next = format(typed)?.moneyText ?? '';
    const digitsBehind = selection ? significant(moneyText.slice(selection.end)) : 0;
    const caret = caretBefore(next, digitsBehind);
    setMoneyText(next);
    setSelection({ start: caret, end: caret });
  };

  return {
    moneyText,
    rawMoney: format(moneyText)?.rawMoney,
    onMoneyChange,
    onMoneySelectionChange: (event: { nativeEvent: { selection: Selection } }) =>
      setSelection(event.nativeEvent.selection),
    moneySelection: selection,
  };
}
