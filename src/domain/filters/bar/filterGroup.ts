import type { Filter } from '../filter';

/** Filters that share a pill and a sheet. */
export type FilterGroup = readonly Filter[];

export const keyOfGroup = (group: FilterGroup) => group.map(({ id }) => id).join('-');
