import { Box } from '@/kit/core/Box';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { samplePicture } from '@/kit/testing/samplePicture';
import { ItemGrid } from './ItemGrid';

const items = Array.from({ length: 5 }, (_, index) => ({
  id: String(index),
  title: index === 1 ? 'A pickup with a title longer than its tile' : `Car ${index}`,
  price: '1500',
  locationDetails: index === 2 ? null : { locationName: 'Springfield, IL' },
  photos: [{ list: { url: samplePicture(index * 40) } }],
}));

const pages = {
  items,
  isEndReached: false,
  error: undefined,
  loading: false,
  loadMore: async () => undefined,
};

export const preview = {
  title: 'ItemGrid',
  isFullWidth: true,
  Component: () => (
    <>
      <Box cx={{ height: 540 }}>
        <ItemGrid
          pages={pages}
          withDetails
          moreButton={
            <LDMargin marginTopStep={4} marginBottomStep={4} axisDistribution="center">
              <LDButton title="View more items" buttonSize="large" />
            </LDMargin>
          }
        />
      </Box>
      <Box cx={{ height: 280 }}>
        <ItemGrid pages={pages} />
      </Box>
    </>
  ),
};
