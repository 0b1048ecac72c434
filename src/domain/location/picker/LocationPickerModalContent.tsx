import { useEffect, useEffectEvent } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { requestLocationPrecision } from '@/domain/permissions/locationPrecision';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { Pin } from '@/kit/core/icons/Pin';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDButton } from '@/kit/native/LDButton';
import { LDInput } from '@/kit/native/LDInput';
import { LDText } from '@/kit/native/LDText';
import { ZIPCODE_LENGTH } from '../LocationDetails';
import { LocationPickerHeader } from './LocationPickerHeader';
import { LocationPickerType } from './LocationPickerType';
import { locationPickerMessages as messages } from './locationPicker.messages';
import { type LocationPickerParams, useLocationPicker } from './useLocationPicker';

export interface LocationPickerProps extends LocationPickerParams {
  screenName: string;
  onLocationPickerShow?: () => void;
  onFocusZipCodeTextInput?: () => void;
  onZipCodeInputDidEnd?: (text: string) => void;
  onCancel?: () => void;
  /** Sheets stand below the status bar and make room for the keyboard by themselves. */
  isInSheet?: boolean;
  testID?: string;
}

/** No question where a profile's place is changed: the title says it all. */
const locationQuestionForType = (type: LocationPickerType): MessageDescriptor | undefined => {
  if (type === LocationPickerType.User || type === LocationPickerType.Profile) return undefined;
  return type === LocationPickerType.Post ? messages.wherePosting : messages.whereSearching;
};

const NO_BREAK_SPACE = '\u00A0';

/** Asks for a place, by ZIP code or by the phone's position, and hands it to the caller. */
export function LocationPickerModalContent({
  screenName,
  onLocationPickerShow,
  onFocusZipCodeTextInput,
  onZipCodeInputDidEnd,
  onCancel,
  isInSheet = false,
  testID = 'location-picker',
  ...params
}: LocationPickerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const picker = useLocationPicker(params);
  const { place, error, typeZipcode, locate, isLocating, save, isSaving } = picker;
  const isComplete = place.zipcode?.length === ZIPCODE_LENGTH && !error;
  const question = locationQuestionForType(params.pickerType);

  const reportShow = useEffectEvent(() => onLocationPickerShow?.());
  useEffect(() => reportShow(), []);

  return (
    <LDScreen
      screenName={screenName}
      safeAreaMode={isInSheet ? 'bottom' : 'all'}
      disableKeyboardAvoidance={isInSheet}
      dismissKeyboardOnTap
      onBackPressed={() => {
        onCancel?.();
        return false;
      }}
      testID={testID}
    >
      <LocationPickerHeader
        pickerType={params.pickerType}
        screenName={screenName}
        onCancel={onCancel}
        testID={testID}
      />
      <Box cx={styles.content}>
        {question && (
          <LDText textType="headline3" textAlign="center" baseTestID={`${testID}.question`}>
            {formatMessage(question)}
          </LDText>
        )}
        <LDButton
          title={formatMessage(messages.getMyLocation)}
          buttonType="secondary"
          icon={<Pin color="primary" fontSize="small" />}
          loading={isLocating}
          onClick={locate}
          baseTestID={`${testID}.get-my-location`}
        />
        <LDText color="secondary" textAlign="center">
          {formatMessage(messages.or)}
        </LDText>
        <LDInput
          hint={formatMessage(messages.zipcode)}
          text={place.zipcode ?? ''}
          error={error}
          // Helper text: its line is kept while there is nothing to say, so that nothing jumps.
          leftHelperText={error ? undefined : place.locationName || NO_BREAK_SPACE}
          textAlign="center"
          keyboardType="number-pad"
          autoComplete="postal-code"
          inputCharLimit={ZIPCODE_LENGTH}
          textChangeHandler={typeZipcode}
          focusHandler={onFocusZipCodeTextInput}
          endEditingHandler={onZipCodeInputDidEnd}
          onSubmitEditing={save}
          baseTestID={`${testID}.zipcode`}
        />
        {picker.isPositionRough && (
          <LDText textAlign="center" color="link" onPress={requestLocationPrecision}>
            {formatMessage(messages.needHelp)}
          </LDText>
        )}
        <LDButton
          title={formatMessage(messages.save)}
          buttonType={isComplete ? 'primary' : 'disabled'}
          disabled={Boolean(error)}
          loading={isSaving}
          onClick={save}
          baseTestID={`${testID}.apply`}
        />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: {
    width: '100%',
    maxWidth: 320 + 2 * spacing(2),
    alignSelf: 'center',
    gap: spacing(2),
    padding: spacing(2, 2, 0),
  },
}));
