interface SelectionList {
  targetName: string;
  type?: 'SELECTION_LIST' | 'MULTI_SELECTION_LIST' | 'SLIDER';
  title: string;
  shortcut?: { shortcutLabel: string; shortcutRank: number };
  /** Options, each value with its label. */
  options: readonly (readonly [value: string, label: string])[];
  defaults?: readonly string[];
  selected: readonly string[];
}

export const selectionList = ({
  type = 'SELECTION_LIST',
  shortcut,
  options,
  defaults = [],
  selected,
  ...filter
}: SelectionList) => ({
  __typename: 'ModularFeedSelectionListFilter' as const,
  ...filter,
  ...shortcut,
  type,
  selectedValue: selected.join(','),
  showSelectAll: false,
  options: options.map(([value, label]) => ({
    value,
    label,
    isDefault: defaults.includes(value),
    isSelected: selected.includes(value),
  })),
});

interface NumericRange {
  /** The ends are asked for as "price_min" and "price_max". */
  targetName: string;
  title: string;
  shortcut?: { shortcutLabel: string; shortcutRank: number };
  minimum?: number;
  maximum?: number;
}

const HIGHEST = 10_000_000;

export const numericRange = ({ targetName, title, shortcut, minimum, maximum }: NumericRange) => ({
  __typename: 'ModularFeedNumericRangeFilter' as const,
  type: 'NUMERIC_RANGE',
  targetName,
  title,
  ...shortcut,
  lowerBound: bound(`${targetName}_min`, 'Minimum', 0, minimum),
  upperBound: bound(`${targetName}_max`, 'Maximum', HIGHEST, maximum),
});

const bound = (targetName: string, label: string, limit: number, value: number | undefined) => ({
  targetName,
  label,
  placeholderText: label,
  limit: String(limit),
  value: value === undefined ? null : String(value),
});
