import type { Filter, SelectionValue } from './filter';
import {
  appliedChoice,
  appliedSelection,
  choiceIn,
  defaultChoice,
  isSameChoice,
  type Selection,
} from './selection';

/**
 * Holds the choices of one screen. Whoever applies or resets them reads them here at that moment: a press can
 * reset and apply in one go, before anything is drawn again.
 */
export class FilterStore {
  private readonly listeners = new Set<() => void>();
  private selection: Selection;
  private lastApplied?: Selection;

  constructor(private filters: readonly Filter[]) {
    this.selection = appliedSelection(filters);
  }

  readonly getSelection = () => this.selection;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Takes over what the feed is narrowed by, filter by filter, where that has changed; other choices stay. */
  readonly setFilters = (filters: readonly Filter[]) => {
    const before = appliedSelection(this.filters);
    this.filters = filters;
    const changed = filters.filter(
      (filter) => !isSameChoice(choiceIn(before, filter), appliedChoice(filter)),
    );
    if (changed.length === 0) return;
    const news = changed.filter((filter) => !this.isOutdated(filter));
    const ids = new Set(news.map(({ id }) => id));
    this.lastApplied = undefined;
    this.setSelection([...this.selection.filter(({ id }) => !ids.has(id)), ...news.flatMap(appliedChoice)]);
  };

  /** Remembers the choice that the feed is being asked with. */
  readonly markApplied = () => {
    this.lastApplied = this.selection;
  };

  /** Outdated answers: people have chosen something else since the answer's selection was applied. */
  private isOutdated(filter: Filter) {
    if (!this.lastApplied) return false;
    const asked = choiceIn(this.lastApplied, filter);
    return (
      isSameChoice(asked, appliedChoice(filter)) && !isSameChoice(asked, choiceIn(this.selection, filter))
    );
  }

  readonly setSelection = (selection: Selection) => {
    this.selection = selection;
    for (const listener of this.listeners) listener();
  };

  /** A value of the same filter and label is replaced: the ends of a range rely on it. */
  readonly selectValue = (value: SelectionValue) => this.setSelection([...this.without(value), value]);

  readonly clearValue = (value: SelectionValue) => this.setSelection(this.without(value));

  readonly clearAllValues = ({ id }: Pick<SelectionValue, 'id'>) =>
    this.setSelection(this.selection.filter((value) => value.id !== id));

  readonly replaceSelected = (values: readonly SelectionValue[]) => {
    const replaced = new Set(values.map(({ id }) => id));
    this.setSelection([...this.selection.filter(({ id }) => !replaced.has(id)), ...values]);
  };

  readonly resetToDefaults = (filter?: Filter) => {
    const reset = filter ? [filter] : this.filters;
    const ids = new Set(reset.map(({ id }) => id));
    this.setSelection([
      ...this.selection.filter(({ id }) => !ids.has(id)),
      ...reset.flatMap((entry) => defaultChoice(entry)),
    ]);
  };

  private without({ id, label }: SelectionValue) {
    return this.selection.filter((value) => value.id !== id || value.label !== label);
  }
}
