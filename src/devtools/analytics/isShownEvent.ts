import type { LoggedEvent } from '@/state/slices/analytics';

interface Narrowing {
  searchTerm: string;
  /** Fields of an event, each with the values that pass, joined by commas. */
  searchParams: readonly { key: string; value: string }[];
}

/** Whether the event passes the search and every filter. */
export function isShownEvent(event: LoggedEvent, { searchTerm, searchParams }: Narrowing) {
  const term = searchTerm.toLowerCase();
  const fields: Record<string, string | undefined> = { provider: event.provider, screen: event.screen };
  return (
    [event.name, event.screen].some((text) => text?.toLowerCase().includes(term)) &&
    searchParams.every(({ key, value }) => value.split(',').includes(fields[key] ?? ''))
  );
}
