import { formatWithCommas } from '@/config/format/numbers';
import { translate } from '@/config/texts/translate';
import { describeDateRange } from './dateRange';
import { type Filter, FilterLabels, FilterType, type SelectionValue } from './filter';
import { filtersMessages as messages } from './filters.messages';
import { rangeChoice } from './selection';

/** What is chosen in a filter, in a few words; nothing without a choice. */
export function describeChoice(filter: Filter, choice: readonly SelectionValue[]): string | undefined {
  if (filter.type !== FilterType.FilterNumericRange) {
    const texts = choice.map(({ label, value }) =>
      filter.type === FilterType.FilterDate && label === FilterLabels.Custom
        ? describeDateRange(value)
        : label,
    );
    return texts.join(', ') || undefined;
  }
  const amount = (end: SelectionValue | undefined) => {
    if (!end) return undefined;
    if (filter.units === '$') return `$${formatWithCommas(end.value)}`;
    // Numbers up to four digits have no comma: "2015" may be a year.
    return end.value.length > 4 ? formatWithCommas(end.value) : end.value;
  };
  const { minSelectedValue, maxSelectedValue } = rangeChoice(filter, choice);
  const minimum = amount(minSelectedValue);
  const maximum = amount(maxSelectedValue);
  if (minimum && maximum) return translate(messages.range, { minimum, maximum });
  if (minimum) return translate(messages.from, { minimum });
  return maximum && translate(messages.upTo, { maximum });
}
