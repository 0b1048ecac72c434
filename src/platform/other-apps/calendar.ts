import { requireOptionalNativeModule } from 'expo';
import { OS } from '../device/os';

/** Times as ISO texts. */
export interface CalendarEntry {
  title: string;
  startDate?: string;
  endDate?: string;
  location?: string;
  url?: string;
  notes?: string;
}

interface CalendarModule {
  createEventInCalendarAsync: (
    entry: CalendarEntry & { startNewActivityTask?: boolean },
  ) => Promise<{ action: string }>;
  /** Those that lie between the two times, in all calendars if none is named. */
  getEventsAsync: (start: string, end: string, calendars: string[]) => Promise<{ id: string }[]>;
}

const DAY = 86_400_000;
/** The new entry is looked for several times, as calendars save in the background. */
const LOOKS = 4;
const PAUSE = 500;

const wait = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/** Android never says how its form was left: an entry that wasn't there before tells. */
async function saveOnAndroid(calendar: CalendarModule, { url, notes, ...entry }: CalendarEntry) {
  const { startDate, endDate = startDate } = entry;
  const readIds = async () => {
    if (!startDate || !endDate) return [];
    const [start, end] = [Date.parse(startDate) - DAY, Date.parse(endDate) + DAY];
    const entries = await calendar.getEventsAsync(
      new Date(start).toISOString(),
      new Date(end).toISOString(),
      [],
    );
    return entries.map(({ id }) => id);
  };

  const known = new Set(await readIds());
  await calendar.createEventInCalendarAsync({
    ...entry,
    // The web address goes into the notes, as the calendar's form has no field for it.
    notes: [notes, url].filter(Boolean).join('\n'),
    // The calendar's form must not be a task of its own: it would be answered for while it opens.
    startNewActivityTask: false,
  });
  for (let look = 1; ; look += 1) {
    if ((await readIds()).some((id) => !known.has(id))) return true;
    if (look === LOOKS) return false;
    await wait();
  }
}

/**
 * Opens the phone's own form for a new entry; answers whether it was saved. The script of the package would bring
 * whole calendars along.
 */
export async function openCalendarEditor(entry: CalendarEntry): Promise<boolean> {
  const calendar = requireOptionalNativeModule<CalendarModule>('ExpoCalendar');
  if (!calendar) throw new Error('This phone has no calendar');
  if (OS === 'android') return saveOnAndroid(calendar, entry);
  return (await calendar.createEventInCalendarAsync(entry)).action === 'saved';
}
