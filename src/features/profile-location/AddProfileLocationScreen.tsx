import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useAddProfileLocationAnalytics } from '@/analytics/account/useAddProfileLocationAnalytics';
import { ItemSellerRow } from '@/domain/listing/ItemSellerRow';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { useAddProfileLocation } from '@/domain/location/profile/AddProfileLocationProvider';
import { getOwnProfileRow } from '@/domain/location/profile/getOwnProfileRow';
import { useChangeProfileLocation } from '@/domain/location/profile/useChangeProfileLocation';
import { useProfileAlertToast } from '@/domain/location/profile/useProfileAlertToast';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSearchLocation } from '@/state/useSearchLocation';
import { AnotherLocationButton } from './AnotherLocationButton';
import { addProfileLocationMessages as messages } from './addProfileLocation.messages';

const SCREEN_NAME = 'AddProfileLocationScreen';

interface AddProfileLocationParams {
  location: LocationDetails;
  testId: string;
}

/** Offers a place to people whose profile shows none. Who just closes the sheet gets it, too, marked as assumed. */
export function AddProfileLocationScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [searchLocation] = useSearchLocation();
  const { location: place = searchLocation ?? {}, testId = SCREEN_NAME } =
    useRouteParams<AddProfileLocationParams>();
  const { user } = useCurrentUser();
  const { valueProp, setStoreModalAsSeen } = useAddProfileLocation();
  const { trackAddProfileLocationClick, trackLocationBottomSheetDismiss } = useAddProfileLocationAnalytics();
  const { showProfileAlertToast } = useProfileAlertToast();
  const changeProfileLocation = useChangeProfileLocation();
  const closeScreen = useCloseScreen();
  const sheet = useRef<BottomSheetHandle>(null);

  function dismiss() {
    trackLocationBottomSheetDismiss();
    changeProfileLocation(place, { updateBySystem: true }).catch(() => undefined);
  }
  /** Runs when the sheet is gone. */
  const whenClosed = useRef(dismiss);

  const adding = useSingleAction(async () => {
    trackAddProfileLocationClick();
    whenClosed.current = () => {};
    try {
      await changeProfileLocation(place);
      whenClosed.current = showProfileAlertToast;
      await setStoreModalAsSeen().catch(() => undefined);
    } finally {
      sheet.current?.close();
    }
  });

  return (
    <BottomSheetModal
      ref={sheet}
      name={SCREEN_NAME}
      portal={false}
      testId={testId}
      BottomSheetProps={{ onClose: () => closeScreen(() => whenClosed.current()) }}
    >
      {valueProp ? (
        <Text variant="tertiaryBody1" cx={styles.valueProp} testId={`${testId}ValueProp`}>
          {valueProp}
        </Text>
      ) : null}
      <Text component="h1" variant="h3" cx={styles.title}>
        {formatMessage(messages.title)}
      </Text>
      <ItemSellerRow
        {...getOwnProfileRow(user)}
        variant="buyer"
        location={place.locationName}
        isLocationOverride
        isJoinedOverride
        highlightFields={{ location: true }}
        isProfileCard
      />
      <Text variant="tertiaryBody2" color="secondary" cx={styles.disclaimer}>
        {formatMessage(messages.disclaimer)}
      </Text>
      <Button
        variant="primary"
        loading={adding.loading}
        onClick={() => adding.run()}
        testId={`${testId}AddLocationButton`}
      >
        {formatMessage(messages.addLocation)}
      </Button>
      <AnotherLocationButton
        screenName={SCREEN_NAME}
        updateLocation={changeProfileLocation}
        cx={styles.another}
        testId={`${testId}AnotherLocationButton`}
      />
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  valueProp: {
    alignSelf: 'flex-start',
    marginBottom: spacing(1),
    paddingHorizontal: spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  title: { marginBottom: spacing(2) },
  disclaimer: { marginVertical: spacing(2) },
  another: { marginTop: spacing(1) },
}));
