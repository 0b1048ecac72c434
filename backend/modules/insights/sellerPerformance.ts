import type { SellerPerformanceDashboardInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { categoryLine } from '../categories/categoryTree';
import { listings } from '../listings/listings';
import { countByDay, type Happening, happenings, nameDay } from './happenings';

const DAY = 86_400_000;
const USUAL_DAYS = 30;

/** The days that are asked for. Their names sort as the days follow each other. */
function readSpan(input: SellerPerformanceDashboardInput | null | undefined, now: number) {
  const from = input?.startDate ?? nameDay(now - (USUAL_DAYS - 1) * DAY);
  const to = input?.endDate ?? nameDay(now);
  return (day: string) => day >= from && day <= to;
}

/** How often something happened to the caller's listings on each day, by the kind of goods. */
export function daysOf(
  happening: Happening,
  input: SellerPerformanceDashboardInput | null | undefined,
  { world, requireUser }: RequestContext,
) {
  const isInSpan = readSpan(input, world.clock.now());
  const timesByCategory = new Map<string, number[]>();
  for (const listing of listings(world).of(requireUser().id)) {
    const categoryId = categoryLine(listing.categoryId)[0]?.id ?? listing.categoryId;
    const times = happenings[happening](listing, world);
    timesByCategory.set(categoryId, [...(timesByCategory.get(categoryId) ?? []), ...times]);
  }
  const categories = [...timesByCategory].map(([categoryId, times]) => ({
    categoryId,
    metrics: [...countByDay(times)]
      .filter(([day]) => isInSpan(day))
      .sort(([a], [b]) => a.localeCompare(b))
      .map(([day, total]) => ({ day, total, organic: total, promoted: 0 })),
  }));
  return { categories: categories.filter(({ metrics }) => metrics.length > 0) };
}

export function totalOf(...[happening, input, context]: Parameters<typeof daysOf>) {
  const days = daysOf(happening, input, context).categories.flatMap(({ metrics }) => metrics);
  return {
    total: days.reduce((sum, { total }) => sum + total, 0),
    lastUpdatedTimestamp: String(context.world.clock.now()),
  };
}
