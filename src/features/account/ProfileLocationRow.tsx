import { useIntl } from 'react-intl';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import type { LocationPickerProps } from '@/domain/location/picker/LocationPickerModalContent';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { useChangeProfileLocation } from '@/domain/location/profile/useChangeProfileLocation';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ListItem, ListItemText } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { accountMessages as messages } from './account.messages';

const TEST_ID = 'settings-screen.location';

/** Where others see the user to be, and the way to change it. */
export function ProfileLocationRow({ label }: { label?: string | null }) {
  const { formatMessage } = useIntl();
  const changeProfileLocation = useChangeProfileLocation();

  function openPicker() {
    LDAccountAnalyticsController.trackMyAccountSettingsUIEventClick(AccountSettingsScreenElement.Location);
    const picker: LocationPickerProps = {
      testID: TEST_ID,
      screenName: AccountScreenNames.MyAccountSettings_Location,
      pickerType: LocationPickerType.User,
      // The picker closes meanwhile.
      resultCallback: (place) => {
        changeProfileLocation(place).catch((error) => LDCommonNavs.presentError({ error }));
      },
    };
    LDCommonNavs.presentLocationPicker(picker);
  }

  return (
    <ListItem divider onClick={openPicker} testId={TEST_ID}>
      <ListItemText primary={formatMessage(messages.profileLocation)} secondary={label} />
      <Text variant="primaryBody1" color="link">
        {formatMessage(label ? commonActions.edit : commonActions.add)}
      </Text>
    </ListItem>
  );
}
