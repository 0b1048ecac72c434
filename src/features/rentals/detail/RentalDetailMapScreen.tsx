import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { Pin } from '@/kit/core/icons/Pin';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { PlaceMap } from '@/kit/features/place/PlaceMap';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import type { MapHandle } from '@/platform/place/MapView';
import { fullScreenMessages as messages } from './fullScreen.messages';

const TEST_ID = 'RentalDetailMapScreen';

/** How many degrees around the building are shown. */
const SPAN = { latitudeDelta: 0.0166, longitudeDelta: 0.0166 };

/** Map with the place of a building, which can be moved. */
export function RentalDetailMapScreen() {
  const { formatMessage } = useIntl();
  const map = useRef<MapHandle>(null);
  const params = useRequiredRouteParams<{ location: { lat: number; lng: number } }>('location');
  useScreenEvents(RentalsRoute.RentalDetailMap);
  if (!params) return null;
  const coordinate = { latitude: params.location.lat, longitude: params.location.lng };
  return (
    <Screen name={RentalsRoute.RentalDetailMap} testId={TEST_ID}>
      <TitledHeader
        title={formatMessage(messages.location)}
        BackButtonProps={{ icon: 'close', testId: `${TEST_ID}CloseButton` }}
      />
      <ScreenContent>
        <PlaceMap
          ref={map}
          interactive
          location={params.location}
          marker={{ coordinate, icon: <Pin color="primary" fontSize="large" /> }}
          testId={`${TEST_ID}Map`}
        />
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          size="large"
          startIcon={Pin}
          onClick={() => map.current?.animateToRegion({ ...coordinate, ...SPAN }, 0)}
        >
          {formatMessage(messages.locationButton)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}
