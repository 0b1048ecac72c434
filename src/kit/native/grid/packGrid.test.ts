import { createGridPacker, type GridEntry, packGrid } from './packGrid';

type Entry = GridEntry & { name: string };

/** Draws the bands as rows of the entries' names; a dot is a gap. */
function draw(entries: readonly Entry[], columns = 3) {
  return packGrid(entries, columns).map(({ cells, rowCount }) => {
    const rows = Array.from({ length: rowCount }, () => Array.from({ length: columns }, () => '.'));
    for (const { item, row, rowSpan, col, colSpan } of cells) {
      for (const line of rows.slice(row, row + rowSpan)) line.fill(item.name, col, col + colSpan);
    }
    return rows.map((line) => line.join(''));
  });
}

const tiles = (names: string): Entry[] => [...names].map((name) => ({ name }));
const large: Entry = { name: 'L', rowSpan: 2, colSpan: 2 };

it.each([
  ['plain tiles row by row', tiles('abcd'), [['abc'], ['d..']]],
  ['small tiles beside a large one', [large, ...tiles('abcd')], [['LLa', 'LLb'], ['cd.']]],
  [
    'what follows into the gap before a large one',
    [...tiles('ab'), large, ...tiles('cd')],
    [['abc'], ['LLd', 'LL.']],
  ],
  [
    'tiles into the gap above an advertisement over the full width',
    [...tiles('a'), { name: 'A', colSpan: 3 }, ...tiles('bcd')],
    [['abc'], ['AAA'], ['d..']],
  ],
  [
    'nothing above a heading that comes before it',
    [...tiles('a'), { name: 'H', colSpan: 3, noBackfill: true }, ...tiles('bc')],
    [['a..'], ['HHH'], ['bc.']],
  ],
  [
    'an entry that is too wide over the full width',
    [{ name: 'W', colSpan: 5 }, ...tiles('a')],
    [['WWW'], ['a..']],
  ],
])('puts %s', (_what, entries, drawn) => {
  expect(draw(entries)).toEqual(drawn);
});

it('tells each cell its place in the data, and each band in the order in which it is read', () => {
  const [, band] = packGrid([...tiles('ab'), large, ...tiles('cd')], 3);
  expect(band?.cells.map(({ item, index }) => item.name + index)).toEqual(['L2', 'd4']);
});

it('keeps the records of bands that a longer list leaves as they are', () => {
  const pack = createGridPacker<Entry>();
  const entries = tiles('abcdefg');
  const before = pack(entries.slice(0, 5), 3);
  const after = pack(entries, 3);
  expect(after[0]).toBe(before[0]);
  expect(after[1]).not.toBe(before[1]);
  expect(after).toEqual(packGrid(entries, 3));
});
