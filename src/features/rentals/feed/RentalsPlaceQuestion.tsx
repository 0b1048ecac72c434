import { LocationPicker } from '@/domain/location/panel/LocationPicker';
import { Box } from '@/kit/core/Box';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';

/** Question below the header, until somebody has said where to look for homes. */
export function RentalsPlaceQuestion() {
  const { contentContainerStyle } = useScrollAwayListProps();
  return (
    <Box cx={[{ flex: 1 }, contentContainerStyle]}>
      <LocationPicker />
    </Box>
  );
}
