import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

const read = (path: string) =>
  readFileSync(resolve(__dirname, '../node_modules/expo-calendar', path), 'utf8');

test('the calendar still has the functions that src/platform/other-apps/calendar.ts calls past its script', () => {
  const android = read('android/src/main/java/expo/modules/calendar/CalendarModule.kt');
  const ios = read('ios/CalendarModule.swift');
  for (const code of [android, ios]) {
    expect(code).toContain('Name("ExpoCalendar")');
    expect(code).toContain('AsyncFunction("createEventInCalendarAsync")');
  }
  expect(android).toContain('AsyncFunction("getEventsAsync")');
  expect(read('android/src/main/java/expo/modules/calendar/dialogs/CreatedEventOptions.kt')).toContain(
    'startNewActivityTask',
  );
});
