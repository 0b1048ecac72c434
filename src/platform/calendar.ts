import { requireOptionalNativeModule } from 'expo';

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
  createEventInCalendarAsync: (entry: CalendarEntry) => Promise<{ action: string }>;
}

/** Android never says how its form was left. */
const savedActions = ['saved', 'done'];

/**
 * Opens the phone's own form for a new entry; answers whether it was saved. The script of the package would bring
 * whole calendars along.
 */
export async function openCalendarEditor(entry: CalendarEntry): Promise<boolean> {
  const calendar = requireOptionalNativeModule<CalendarModule>('ExpoCalendar');
  if (!calendar) throw new Error('This phone has no calendar');
  const { action } = await calendar.createEventInCalendarAsync(entry);
  return savedActions.includes(action);
}
