import { createMarkRows } from './markRows';

test('marks are listed in the order of time, the phone first, counted from the first one', () => {
  const rows = createMarkRows(
    [{ name: 'NativeLaunchEndTime', startTime: 1500 }],
    [
      { name: 'Feed', startTime: 1500, detail: { updateCount: 3 } },
      { name: 'Tile', startTime: 2250.25, detail: { updateCount: 1 } },
      { name: 'Start', startTime: 999.6, detail: null },
    ],
  );
  expect(rows.map(({ duration, label }) => [duration, label])).toEqual([
    [0, 'Start'],
    [0.5, 'NativeLaunchEndTime'],
    [0.5, 'Feed (3)'],
    [1.25025, 'Tile'],
  ]);
});
