import { Pin } from '@/kit/core/icons/Pin';
import { StyledBox } from '@/kit/core/StyledBox';
import { Address } from './Address';
import { LocationButton } from './LocationButton';
import { PlaceMap } from './PlaceMap';

const location = { lat: 47.61, lng: -122.2 };
const marker = {
  coordinate: { latitude: location.lat, longitude: location.lng },
  icon: <Pin color="primary" fontSize="large" />,
};

export const preview = {
  title: 'Places',
  Component: () => (
    <>
      <LocationButton location="Bellevue, WA" onClick={() => undefined} />
      <StyledBox height={200}>
        <PlaceMap location={location} marker={marker} interactive />
      </StyledBox>
      <StyledBox height={200}>
        <PlaceMap location={location} CircleProps={{ radius: 500 }} />
      </StyledBox>
      <Address address={{ street: '1 Main Street', city: 'Bellevue', state: 'WA', zipCode: '98004' }} />
      <Address address={{ formattedAddress: 'Somewhere by the lake' }} />
    </>
  ),
};
