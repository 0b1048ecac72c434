const mockEntries = [{ id: 'dentist' }];
const mockCreate = jest.fn();

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    createEventInCalendarAsync: mockCreate,
    getEventsAsync: async () => [...mockEntries],
  }),
}));

// The phone's own file; tests otherwise get the browser's.
const { openCalendarEditor } = jest.requireActual<typeof import('./calendar')>('./calendar.ts');

const market = {
  title: 'Market',
  startDate: '2026-06-06T18:00:00.000Z',
  notes: 'rivurederu:///local-events/detail/7',
  url: 'https://tickets.test',
};

test('on Android an entry is saved once it stands in the calendar, however the form was left', async () => {
  mockCreate.mockResolvedValue({ action: 'done' });
  expect(await openCalendarEditor(market)).toBe(false);
  expect(mockCreate).toHaveBeenLastCalledWith({
    title: market.title,
    startDate: market.startDate,
    notes: 'rivurederu:///local-events/detail/7\nhttps://tickets.test',
    startNewActivityTask: false,
  });

  mockCreate.mockImplementation(async () => {
    setTimeout(() => mockEntries.push({ id: 'market' }), 100);
    return { action: 'done' };
  });
  expect(await openCalendarEditor(market)).toBe(true);
});
