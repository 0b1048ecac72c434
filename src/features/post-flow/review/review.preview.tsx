import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { samplePicture } from '@/kit/testing/samplePicture';
import { ListingOverview } from './ListingOverview';

const photos = [{ mainImage: true, list: { url: samplePicture(40) } }];
const locationDetails = { locationName: 'Springfield, IL' };
const below = 'Room for more';

export const preview = {
  title: 'Posted listings',
  Component: () => (
    <Box cx={{ gap: 16 }}>
      <ListingOverview listing={{ title: 'Oak table', price: '120', photos, locationDetails }} />
      <ListingOverview
        listing={{
          title: '2015 Honda Civic',
          price: '9500',
          vehicleAttributes: { vehicleMiles: '81,250' },
          locationDetails,
        }}
      >
        <Text>{below}</Text>
      </ListingOverview>
    </Box>
  ),
};
