import { record } from '../services/recorder';
import type { CalendarEntry } from './calendar';

const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** "20260606T180000Z" */
const writeTime = (time: string) => `${time.slice(0, 19).replace(/[-:]/g, '')}Z`;

function writeFile({ title, startDate, endDate, location, url, notes }: CalendarEntry) {
  const lines = {
    UID: notes ?? title,
    DTSTAMP: writeTime(new Date().toISOString()),
    DTSTART: startDate && writeTime(startDate),
    DTEND: endDate && writeTime(endDate),
    SUMMARY: escapeText(title),
    LOCATION: location && escapeText(location),
    URL: url,
    DESCRIPTION: notes && escapeText(notes),
  };
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Lindora//EN',
    'BEGIN:VEVENT',
    ...Object.entries(lines).flatMap(([name, value]) => (value ? `${name}:${value}` : [])),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}

/** Browsers have no calendar: they hand over a file that every calendar opens. */
export async function openCalendarEditor(entry: CalendarEntry): Promise<boolean> {
  record('calendar', 'save', entry);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([writeFile(entry)], { type: 'text/calendar' }));
  link.download = 'event.ics';
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
  return true;
}
