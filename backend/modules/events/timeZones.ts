/** The states by the clock that most of their people live by. */
const ZONES: Readonly<Record<string, string>> = {
  'America/New_York': 'CT DC DE FL GA IN KY MA MD ME MI NC NH NJ NY OH PA RI SC VA VT WV',
  'America/Chicago': 'AL AR IA IL KS LA MN MO MS ND NE OK SD TN TX WI',
  'America/Denver': 'CO ID MT NM UT WY',
  'America/Phoenix': 'AZ',
  'America/Los_Angeles': 'CA NV OR WA',
  'America/Anchorage': 'AK',
  'Pacific/Honolulu': 'HI',
};

const HOME_ZONE = 'America/Chicago';

export const timeZoneOf = (state: string) =>
  Object.entries(ZONES).find(([, states]) => states.split(' ').includes(state))?.[0] ?? HOME_ZONE;

/** "2026-06-06": the day on a calendar there. */
export const dayIn = (timeZone: string, time: number) =>
  new Intl.DateTimeFormat('en-CA', { timeZone, dateStyle: 'short' }).format(time);
