import { useRef } from 'react';
import { Box } from '@/kit/core/Box';
import type { MapHandle } from '@/platform/place/MapView';
import { LDAnimationType } from './animation';
import { LDButton } from './LDButton';
import { LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP, LDMap } from './LDMap';

const place = { latitude: 47.61, longitude: -122.33 };
const region = { ...place, ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP };

function ListingMap() {
  const map = useRef<MapHandle>(null);
  return (
    <>
      <Box cx={{ height: 500 }}>
        <LDMap ref={map} center={place} itemCircleCenter={place} interactive accessibilityLabel="Map" />
      </Box>
      <LDButton
        title="Back to the listing"
        onClick={() => map.current?.animateToRegion(region, LDAnimationType.Simple)}
      />
    </>
  );
}

export const preview = { title: 'LDMap', Component: ListingMap };
