interface Branch {
  label: string;
  /** Keywords that can only mean this category: a search for them stays in it. */
  meantBy?: readonly string[];
  children?: readonly Branch[];
}

export interface Category {
  /** The ids of all levels down to this one, joined by points. */
  id: string;
  label: string;
  level: number;
  order: number;
  /** The labels down to this one, joined by "/". */
  path: string;
  meantBy: readonly string[];
  /** Absent on a leaf; the app takes an empty list for a parent. */
  children?: readonly Category[];
}

/** Ids count from 1 within a level, so new categories go to the end of theirs. "5.1" is known to the app. */
const BRANCHES: readonly Branch[] = [
  {
    label: 'Electronics',
    children: [
      { label: 'Phones & tablets' },
      { label: 'Computers' },
      { label: 'TV & video' },
      { label: 'Audio' },
      { label: 'Cameras & optics' },
      { label: 'Video games' },
    ],
  },
  {
    label: 'Furniture',
    children: [
      { label: 'Sofas & armchairs' },
      { label: 'Tables & chairs' },
      { label: 'Bedroom' },
      { label: 'Storage & office' },
    ],
  },
  {
    label: 'Home & garden',
    children: [
      { label: 'Kitchen & dining' },
      { label: 'Lighting' },
      { label: 'Decor' },
      { label: 'Plants & garden' },
      { label: 'Tools & materials' },
      { label: 'Bath & household' },
    ],
  },
  {
    label: 'Clothing & accessories',
    children: [
      {
        label: 'Women',
        children: [{ label: 'Jackets & coats' }, { label: 'Dresses & tops' }, { label: "Women's shoes" }],
      },
      {
        label: 'Men',
        children: [{ label: 'Suits & jackets' }, { label: 'Shirts & basics' }, { label: "Men's shoes" }],
      },
      { label: 'Bags & luggage' },
      { label: 'Jewelry & watches' },
      { label: 'Hats, scarves & glasses' },
    ],
  },
  {
    label: 'Vehicles',
    children: [
      { label: 'Cars & trucks', meantBy: ['car', 'cars', 'truck', 'trucks'] },
      { label: 'Motorcycles & scooters', meantBy: ['motorcycle', 'motorcycles'] },
      { label: 'Parts & accessories' },
      { label: 'Boats' },
    ],
  },
  {
    label: 'Sports & outdoors',
    children: [
      { label: 'Bikes & scooters' },
      { label: 'Camping & fishing' },
      { label: 'Winter sports' },
      { label: 'Ball sports & fitness' },
      { label: 'Rackets & golf' },
      { label: 'Skates & boards' },
      { label: 'Water sports' },
    ],
  },
  {
    label: 'Baby & kids',
    children: [{ label: 'Baby gear' }, { label: 'Toys' }, { label: "Kids' clothes" }],
  },
  {
    label: 'Games & crafts',
    children: [{ label: 'Board games & puzzles' }, { label: 'Arts & crafts' }],
  },
  {
    label: 'Musical instruments',
    children: [
      { label: 'Guitars & strings' },
      { label: 'Keys' },
      { label: 'Drums & percussion' },
      { label: 'Wind instruments' },
    ],
  },
  {
    label: 'Books & music',
    children: [{ label: 'Books' }, { label: 'Records & tapes' }],
  },
  { label: 'Pet supplies' },
  {
    label: 'Antiques & art',
    children: [{ label: 'Antiques' }, { label: 'Art' }, { label: 'Collectibles' }],
  },
  { label: 'Everything else' },
];

function grow(branches: readonly Branch[], parent?: Category): Category[] {
  return branches.map(({ label, meantBy = [], children }, index) => {
    const category: Category = {
      id: parent ? `${parent.id}.${index + 1}` : `${index + 1}`,
      label,
      level: (parent?.level ?? 0) + 1,
      order: index,
      path: parent ? `${parent.path}/${label}` : label,
      meantBy,
    };
    return children ? { ...category, children: grow(children, category) } : category;
  });
}

export const categoryTree: readonly Category[] = grow(BRANCHES);

const byId = new Map<string, Category>();
function register(categories: readonly Category[]) {
  for (const category of categories) {
    byId.set(category.id, category);
    register(category.children ?? []);
  }
}
register(categoryTree);

export const findCategory = (id: string) => byId.get(id);

/** From the first level down to the category itself: "5.1" gives "Vehicles", "Cars & trucks". */
export function categoryLine(id: string): Category[] {
  const levels = id.split('.');
  return levels.flatMap((_, index) => findCategory(levels.slice(0, index + 1).join('.')) ?? []);
}

/** Category ids are compared by whole levels: "5.12" doesn't lie in "5.1". */
export const liesIn = (id: string, ancestorId: string) =>
  id === ancestorId || id.startsWith(`${ancestorId}.`);

export const categoryMeantBy = (keyword: string) =>
  [...byId.values()].find(({ meantBy }) => meantBy.includes(keyword.toLowerCase()));
