import type { FilterSelectionOption } from '@/kit/core/filter/FilterSelectionInput';
import type { PostOptions } from '../LocalEventPostFlowContext';

export type OptionGroup = PostOptions['categoryOptions'];

/** The server's choices as the kit's lists take them. */
export const toSelectionOptions = (group: OptionGroup | undefined): FilterSelectionOption[] =>
  (group?.options ?? []).map(({ label, subLabel, value }) => ({
    id: value ?? '',
    value: value ?? '',
    label: label ?? '',
    subLabel: subLabel ?? undefined,
  }));

/** Default option of a group, for people who choose nothing. */
export const findDefault = (group: OptionGroup | undefined) =>
  group?.options?.find(({ isDefault }) => isDefault)?.value ?? undefined;
