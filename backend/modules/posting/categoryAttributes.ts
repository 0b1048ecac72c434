import type { CategoryAttribute } from '@/graphql/generated/schema';
import { liesIn } from '../categories/categoryTree';

type Attribute = Partial<CategoryAttribute> & Pick<CategoryAttribute, 'attributeName' | 'uiAttributeName'>;

const BRANDS = [
  ...['Acorn', 'Birch & Co', 'Bluewater', 'Calder', 'Dovetail', 'Eastlight', 'Fernhill', 'Granite'],
  ...['Harbor', 'Ironwood', 'Juniper', 'Kestrel', 'Larkspur', 'Meadow', 'Northfield', 'Oakley Mills'],
  ...['Pinecrest', 'Quarry', 'Redstone', 'Silverleaf', 'Thistle', 'Umber', 'Westerly'],
];
const COLORS = ['Beige', 'Black', 'Blue', 'Brown', 'Gray', 'Green', 'Red', 'White', 'Yellow'];

const general: readonly Attribute[] = [
  { attributeName: 'brand', uiAttributeName: 'Brand', values: BRANDS, allowOther: true },
  { attributeName: 'color', uiAttributeName: 'Color', values: COLORS, allowMultipleValues: true },
];

/** Attributes of single categories, by the beginning of the category's id. */
const special: Readonly<Record<string, readonly Attribute[]>> = {
  '1': [
    { attributeName: 'storage', uiAttributeName: 'Storage', values: ['64 GB', '128 GB', '256 GB', '512 GB'] },
  ],
  '2': [
    {
      attributeName: 'material',
      uiAttributeName: 'Material',
      values: ['Leather', 'Metal', 'Textile', 'Wood'],
    },
  ],
  '4': [{ attributeName: 'size', uiAttributeName: 'Size', values: ['XS', 'S', 'M', 'L', 'XL'] }],
  // Attributes without values are typed by the seller.
  '6': [{ attributeName: 'frame', uiAttributeName: 'Frame size', values: [] }],
};

/** What a seller can say about an item of this category, the most telling first. */
export const attributesOf = (categoryId: string): CategoryAttribute[] =>
  [
    ...Object.entries(special).flatMap(([id, attributes]) => (liesIn(categoryId, id) ? attributes : [])),
    ...general,
  ].map((attribute, index) => ({
    allowMultipleValues: false,
    allowOther: false,
    selectionMode: 'SIMPLE_LIST' as const,
    ...attribute,
    priority: index + 1,
  }));
