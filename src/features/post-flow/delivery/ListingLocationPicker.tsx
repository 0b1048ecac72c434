import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { hasPlace } from '@/domain/location/LocationDetails';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { Collapse } from '@/kit/core/content/Collapse';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';
import { locationRowMessages as messages } from './delivery.messages';
import { useFallbackPostFlowLocation } from './useFallbackPostFlowLocation';
import { useListingLocation } from './useListingLocation';

const { EditLocation } = PostFlowStepFourElement;
const { ListItem } = AnalyticsElementType;

/** The row that shows and changes where the item is. */
export function ListingLocationPicker() {
  const { formatMessage } = useIntl();
  const { draft } = useListingDraft();
  const { setLocation, openPicker } = useListingLocation();
  const { validationErrorText, clearValidationError } = usePostFlowInputValidationResult('location');
  const isPlaced = hasPlace(draft.location);
  useFallbackPostFlowLocation(isPlaced, setLocation);
  useLogOnce(() => LDPostFlowAnalyticsStep4.trackShowEvent(EditLocation, ListItem));

  const open = () => {
    clearValidationError();
    LDPostFlowAnalyticsStep4.trackClickEvent(EditLocation, ListItem);
    openPicker();
  };
  const place = draft.location.locationName || draft.location.zipcode;
  const testID = 'post-flow.4.set-location.flex-row';

  return (
    <LDStack direction="column" childSeparationStep={1}>
      <LDClickableOpacity onClick={open} baseTestID={testID}>
        <LDFlex
          axisDistribution="space-between"
          crossAxisDistribution="center"
          cx={{ minHeight: 48, columnGap: 8 }}
        >
          <LDText baseTestID={`${testID}.main.text`}>
            {isPlaced ? place : `${formatMessage(messages.set)} `}
            {!isPlaced && <LDText textType="tertiaryBody2">{formatMessage(messages.required)}</LDText>}
          </LDText>
          <LDText textType="primaryBody1" color="link">
            {formatMessage(isPlaced ? commonActions.edit : commonActions.add)}
          </LDText>
        </LDFlex>
      </LDClickableOpacity>
      <Collapse in={Boolean(validationErrorText)}>
        <ErrorText>{validationErrorText}</ErrorText>
      </Collapse>
    </LDStack>
  );
}
