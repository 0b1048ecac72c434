import { defineMessages, useIntl } from 'react-intl';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { getAnalyticLocation, phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { LocationPanel } from '@/domain/location/panel/LocationPanel';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { FormField } from '@/kit/core/form/FormField';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { formLabels } from '../phoenixPostFlow.messages';
import { useItemForm } from './useItemForm';

const messages = defineMessages({
  title: {
    id: 'phoenix.postLocation.title',
    defaultMessage: 'Where are you posting?',
    description: 'Title of the sheet that asks for the place of an item for sale',
  },
  unknown: {
    id: 'phoenix.postLocation.unknown',
    defaultMessage: 'Unknown Location',
    description: 'In the place of the name of a place',
  },
});

export const TEST_ID = 'PhoenixLocationModal';

const { trackPhoenixUIClickEvent: logClick } = phoenixTrackers;
const screen_name = PhoenixPostFlowScreenNames.LocationScreen;

export function PhoenixLocationSelection() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { values, save } = useItemForm();
  const { show, hide } = useBottomSheetModal();
  const label = formatMessage(formLabels.location);
  const place = values.location?.locationName || formatMessage(messages.unknown);

  function choose(location: LocationDetails) {
    save({ location });
    logClick(PhoenixPostFlowElementNames.PostItemLocationField, {
      ...getAnalyticLocation(location),
      element_type: AnalyticsElementType.TextField,
      screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
    });
    hide();
  }
  function takeZipCode(location?: LocationDetails) {
    logClick(PhoenixPostFlowElementNames.ZipCodeEntered, {
      zip_code: location?.zipcode,
      element_type: AnalyticsElementType.TextField,
      screen_name,
    });
    if (location) choose(location);
  }

  function open() {
    LdAnalyticsApp.trackScreenView(screen_name);
    show({
      name: screen_name,
      BottomSheetProps: { 'aria-label': formatMessage(messages.title) },
      content: () => (
        <LocationPanel
          title={formatMessage(messages.title)}
          zipcode={values.location?.zipcode}
          placeName={values.location?.locationName}
          onZipCodePlace={takeZipCode}
          onPositionPlace={choose}
          onPositionResult={() => logClick(PhoenixPostFlowElementNames.GetMyLocation, { screen_name })}
          testIds={{ position: `${TEST_ID}.GPSButton`, zipCode: `${TEST_ID}.ZIPCode` }}
        />
      ),
    });
  }

  return (
    <FormField id="location" label={label} testId="PhoenixLocationSelection">
      <ButtonBase
        fullWidth
        aria-label={`${label}, ${place}`}
        aria-haspopup="dialog"
        onClick={open}
        cx={styles.box}
      >
        <PinOutlined />
        <Text noWrap cx={styles.place}>
          {place}
        </Text>
      </ButtonBase>
    </FormField>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing, touchTarget }) => ({
  box: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
  },
  place: { flex: 1 },
}));
