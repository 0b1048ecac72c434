import { useIntl } from 'react-intl';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { TitledHeader } from '@/frame/TitledHeader';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LocationPickerType } from './LocationPickerType';
import { locationPickerTitles } from './locationPickerTitles';

interface LocationPickerHeaderProps {
  pickerType: LocationPickerType;
  screenName: string;
  onCancel?: () => void;
  testID: string;
}

/** Types that change a value of a profile or listing: they close like the pages for its other values. */
const CHANGES_VALUE: readonly LocationPickerType[] = [
  LocationPickerType.User,
  LocationPickerType.Profile,
  LocationPickerType.Post,
];

export function LocationPickerHeader({
  pickerType,
  screenName,
  onCancel,
  testID,
}: LocationPickerHeaderProps) {
  const { formatMessage } = useIntl();
  const title = formatMessage(locationPickerTitles[pickerType]);
  if (CHANGES_VALUE.includes(pickerType))
    return (
      <LDNavigationBar
        title={title}
        rightItems={[getLDNavigationCancelButton(screenName, onCancel)]}
        baseTestID={testID}
      />
    );
  return (
    <TitledHeader
      title={title}
      goBack={() => {
        onCancel?.();
        LDNavigation.goBack();
      }}
      BackButtonProps={{ icon: 'close', 'aria-label': formatMessage(commonActions.close) }}
    />
  );
}
