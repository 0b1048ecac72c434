import type { AnnotatedData, DataDistribution } from '@/state/slices/feedDebug';

/** A bucket of a distribution: a title, or a title and more; nothing leaves the item out. */
export type Bucket = string | (Omit<AnnotatedData, 'value'> & { value?: number }) | undefined;

/** Title of the bucket for items that lack the data. */
export const NOT_APPLICABLE = 'N/A';

/** Counts what falls into each bucket, or adds up what the buckets say themselves. */
export function calculateDataDistribution<Item>(
  items: readonly Item[],
  predicate: (item: Item) => Bucket,
): DataDistribution {
  const counts: DataDistribution['counts'] = {};
  let total = 0;
  for (const item of items) {
    const bucket = predicate(item);
    if (bucket === undefined) continue;
    const { value = 1, ...label } = typeof bucket === 'string' ? { title: bucket } : bucket;
    const key = [label.title, label.suffix].filter(Boolean).join(' - ');
    counts[key] = { ...label, value: (counts[key]?.value ?? 0) + value };
    total += 1;
  }
  return { counts, total };
}
