import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { CategoriesMenuList } from './CategoriesMenuList';
import { CategoryBar } from './CategoryBar';
import { FilterPill } from './FilterPill';
import { ItemRelatedSearches } from './ItemRelatedSearches';
import { ItemShippingDetail } from './ItemShippingDetail';
import { ListingItem } from './ListingItem';
import type { MenuCategory } from './menuCategory';

const ignore = () => undefined;

const item = { title: 'Oak table, two metres', price: '$120', location: 'Springfield, IL', image: {} };
const tiles = [
  { ...item, promoted: true, shippingAvailable: true, meta: '3 mi' },
  { ...item, sold: true, promoted: true, freeShipping: true },
  { ...item, callForDetails: true },
];

const tops = [
  ['Vehicles', ['Cars', 'Motorcycles']],
  ['Fashion', ['Shoes', 'Bags', 'Watches']],
  ['HomeGarden', ['Furniture', 'Tools']],
  ['Tickets', []],
  ['Wedding', ['Dresses', 'Rings']],
] as const;

function Categories({ dense }: { dense?: boolean }) {
  const [chosen, setChosen] = useState<string | undefined>(dense ? 'Fashion' : 'Bags');
  const root: MenuCategory = {
    id: 'all',
    label: 'All',
    level: 0,
    children: tops.map(([icon, parts]) => ({
      id: icon,
      label: icon,
      level: 1,
      icon,
      active: chosen === icon,
      children: parts.map((id) => ({ id, label: id, level: 2, active: chosen === id })),
    })),
  };
  return <CategoriesMenuList category={root} dense={dense} onClick={(category) => setChosen(category?.id)} />;
}

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;

export const preview = {
  title: 'Listings',
  Component: () => (
    <>
      <Box cx={row}>
        {tiles.map((tile, index) => (
          <ListingItem
            // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells them apart
            key={index}
            item={tile}
            inView
            showContent
            showMeta
            onClick={ignore}
            cx={{ width: 165 }}
          />
        ))}
        <ListingItem item={item} inView={false} showContent onClick={ignore} cx={{ width: 165 }} />
      </Box>
      <ItemShippingDetail
        shippingPrice={7.5}
        estimatedDeliveryDate={{ minDeliveryTimestamp: '2025-01-05', maxDeliveryTimestamp: '2025-01-09' }}
      />
      <ItemRelatedSearches
        topics={['Chairs', 'Benches', 'Dining tables', 'Lamps', 'Carpets'].map((label) => ({
          id: label,
          label,
        }))}
        onTopicClicked={ignore}
      />
      <CategoryBar>
        {['Vehicles', 'Fashion', 'Home and garden', 'Tickets', 'Weddings'].map((label) => (
          <FilterPill key={label} filter={{ label }} onRemove={ignore} />
        ))}
      </CategoryBar>
      <Categories />
      <Categories dense />
    </>
  ),
};
