import { liesIn } from '../categories/categoryTree';
import type { Listing } from '../listings/listing';
import { numericRange, selectionList } from './filterFields';

type Parameters = ReadonlyMap<string, string>;

/** A filter that only one category has. */
interface CategoryFilter {
  describe: () => ReturnType<typeof selectionList> | ReturnType<typeof numericRange>;
  matches: (listing: Listing) => boolean;
}

const fact =
  (name: string) =>
  ({ facts }: Listing): readonly string[] =>
    [facts[name] ?? []].flat();

const LISTS = {
  make: { title: 'Make', read: ({ vehicle }: Listing) => (vehicle ? [vehicle.make] : []) },
  brand: { title: 'Brand', read: fact('Brand') },
  size: { title: 'Size', read: fact('Size') },
  color: { title: 'Color', read: fact('Color') },
  material: { title: 'Material', read: fact('Material') },
  storage: { title: 'Storage', read: fact('Storage') },
};

const RANGES = {
  year: { title: 'Year', read: ({ vehicle }: Listing) => vehicle?.year },
  miles: { title: 'Mileage', read: ({ vehicle }: Listing) => vehicle?.miles },
};

/** Filter values have no commas, which join the chosen ones: "Teak, wool" has one of its own. */
const toValue = (label: string) => label.toLowerCase().replace(/[^a-z0-9.]+/g, '-');

/** Filters for what the items of a category differ in. Choices made in other categories don't count. */
export function categoryFilters(
  categoryId: string,
  onOffer: readonly Listing[],
  parameters: Parameters,
): CategoryFilter[] {
  if (!categoryId) return [];
  const inside = onOffer.filter((listing) => liesIn(listing.categoryId, categoryId));
  return [
    ...Object.entries(LISTS).flatMap(([name, { title, read }]): CategoryFilter[] => {
      const labels = [...new Set(inside.flatMap(read))].sort((a, b) =>
        a.localeCompare(b, 'en', { numeric: true }),
      );
      if (labels.length < 2) return [];
      const options = labels.map((label): [string, string] => [toValue(label), label]);
      // A brand chosen in another category isn't on this list, and nobody could take it back here.
      const chosen = (parameters.get(name) ?? '').split(',');
      const selected = options.map(([value]) => value).filter((value) => chosen.includes(value));
      return [
        {
          describe: () =>
            selectionList({ targetName: name, type: 'MULTI_SELECTION_LIST', title, options, selected }),
          matches: (listing) =>
            selected.length === 0 || read(listing).some((label) => selected.includes(toValue(label))),
        },
      ];
    }),
    ...Object.entries(RANGES).flatMap(([name, { title, read }]): CategoryFilter[] => {
      if (new Set(inside.map(read)).size < 2) return [];
      const [minimum, maximum] = ['min', 'max'].map((end) => {
        const value = Number.parseFloat(parameters.get(`${name}_${end}`) ?? '');
        return Number.isFinite(value) ? value : undefined;
      });
      return [
        {
          describe: () => numericRange({ targetName: name, title, minimum, maximum }),
          matches: (listing) => {
            if (minimum === undefined && maximum === undefined) return true;
            const value = read(listing);
            return value !== undefined && value >= (minimum ?? value) && value <= (maximum ?? value);
          },
        },
      ];
    }),
  ];
}
