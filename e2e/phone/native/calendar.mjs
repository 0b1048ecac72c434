/** The phone's calendar, and its form for a new entry. */
import { answers } from './answers.mjs';
import { openForm } from './foreground.mjs';
import { isGranted } from './permissions.mjs';

const { host } = globalThis;
const entries = [];

const save = async (entry) => {
  const isSaved = await openForm(`A new entry in the calendar: ${entry.title}`);
  if (isSaved) entries.push({ ...entry, id: host.randomUUID() });
  return isSaved;
};

const onAndroid = {
  getEventsAsync: async (start, end) => {
    if (!['READ', 'WRITE'].every((way) => isGranted(`android.permission.${way}_CALENDAR`)))
      throw new Error('CALENDAR permission is required to do this operation.');
    const [from, to] = [start, end].map(Date.parse);
    return entries.filter(({ startDate }) => Date.parse(startDate) >= from && Date.parse(startDate) <= to);
  },
  // It can't tell how its form was left.
  createEventInCalendarAsync: async (entry) => {
    await save(entry);
    return { action: 'done', id: null };
  },
};

/** The form belongs to the system: it needs no permission. */
const onIphone = {
  createEventInCalendarAsync: async (entry) =>
    (await save(entry)) ? { action: 'saved', id: entries.at(-1).id } : { action: 'canceled', id: null },
};

export const calendar = answers(host.os === 'android' ? onAndroid : onIphone);
