export const CATEGORIES = {
  music: 'Music',
  food: 'Food & drink',
  family: 'Family',
  arts: 'Arts & culture',
  markets: 'Markets & fairs',
  sports: 'Sports & fitness',
  outdoors: 'Outdoors',
  classes: 'Classes & workshops',
  charity: 'Charity',
  holiday: 'Holidays',
} as const;

export const AUDIENCES = {
  all: 'All ages',
  kids: 'Kids and their families',
  adults: '18 and older',
  over21: '21 and older',
} as const;

export type CategoryId = keyof typeof CATEGORIES;
export type Audience = keyof typeof AUDIENCES;

export const isChoice = <T extends object>(choices: T, value: string): value is Extract<keyof T, string> =>
  Object.hasOwn(choices, value);

const group = (
  title: string,
  options: readonly (readonly [value: string, label: string])[],
  usual?: string,
) => ({
  title,
  options: options.map(([value, label]) => ({ value, label, isDefault: value === usual })),
});

const halfHours = Array.from({ length: 48 }, (_, index) => {
  const hour = Math.floor(index / 2);
  const minutes = index % 2 === 0 ? '00' : '30';
  const value = `${String(hour).padStart(2, '0')}:${minutes}`;
  return [value, `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`] as const;
});

export const POST_OPTIONS = {
  categoryOptions: group('Event type', Object.entries(CATEGORIES)),
  audienceOptions: group('Ages welcome', Object.entries(AUDIENCES), 'all'),
  startTimeOptions: group('Start time', halfHours, '18:00'),
  endTimeOptions: group('End time', halfHours, '20:00'),
};
