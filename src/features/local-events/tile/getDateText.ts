import type { LocalEventFragment } from '@/graphql/generated/events';

const TODAY = 'Today';

/** "Sat, Jun 6 · 6 PM", or "Today - Jun 8 · 6 PM" on each day of several. */
export function getDateText({ formattedDate }: Pick<LocalEventFragment, 'formattedDate'>): string {
  const { date, time, isToday } = formattedDate ?? {};
  const lastDay = date?.split('-')[1]?.trim();
  const today = lastDay ? `${TODAY} - ${lastDay}` : TODAY;
  return [isToday ? today : date, time].filter(Boolean).join(' · ');
}
