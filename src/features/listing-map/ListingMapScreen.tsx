import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDAnimationType } from '@/kit/native/animation';
import { LDLocationPinFill } from '@/kit/native/icons/LDLocationPinFill';
import { LDLocationPointerFill } from '@/kit/native/icons/LDLocationPointerFill';
import { LDButton } from '@/kit/native/LDButton';
import { LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP, LDMap } from '@/kit/native/LDMap';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import type { MapHandle } from '@/platform/place/MapView';
import { listingMapMessages as messages } from './listingMap.messages';
import { useMoveToUser } from './useMoveToUser';

/** About where an item is, and how far that is from its reader. */
export function ListingMapScreen() {
  const params = useScreenParams(LDNavigableRoute.ListingDetailMap, 'itemLocation');
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const map = useRef<MapHandle>(null);
  const { run: moveToUser, loading } = useMoveToUser(map);
  if (!params) return null;

  const item = {
    latitude: Number(params.itemLocation.latitude) || 0,
    longitude: Number(params.itemLocation.longitude) || 0,
  };
  const moveToItem = () =>
    map.current?.animateToRegion({ ...item, ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP }, LDAnimationType.Simple);

  return (
    <LDScreen screenName="ListingMapScreen">
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationCloseButton()]}
        baseTestID="listing-map-screen"
      />
      <LDMap
        ref={map}
        center={item}
        itemCircleCenter={item}
        interactive
        hasControls
        showsUserLocation
        accessibilityLabel={formatMessage(messages.map)}
      />
      <Box cx={styles.buttons}>
        <Box cx={styles.half}>
          <LDButton
            title={formatMessage(messages.myLocation)}
            buttonType="secondary"
            icon={LDLocationPointerFill}
            loading={loading}
            onClick={moveToUser}
            baseTestID="listing-map-screen.my-location"
          />
        </Box>
        <Box cx={styles.half}>
          <LDButton
            title={formatMessage(messages.itemLocation)}
            icon={LDLocationPinFill}
            onClick={moveToItem}
            baseTestID="listing-map-screen.item-location"
          />
        </Box>
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing(1), padding: spacing(2) },
  half: { flex: 1 },
}));
