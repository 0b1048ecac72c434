import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard } from 'react-native';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDCameraOutline } from '@/kit/native/icons/LDCameraOutline';
import { LDCameraRoll } from '@/kit/native/icons/LDCameraRoll';
import { LDButton } from '@/kit/native/LDButton';
import { LDErrorBorder } from '@/kit/native/LDErrorBorder';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { usePostFlowCoordination } from '../flow/PostFlowCoordinatorContext';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';
import { photoMessages as messages } from './photos.messages';
import { useAddPhotos } from './useAddPhotos';

const { Button } = AnalyticsElementType;
const { SelectPhoto, TakePhoto } = PostFlowStepOneElement;

/** Two ways to the first photo. */
export function NoPhotoSelected({ baseTestID }: { baseTestID: string }) {
  const { formatMessage } = useIntl();
  const { takePhoto, selectPhoto } = useAddPhotos();
  const { validationsFailed } = usePostFlowCoordination();
  const { validationErrorText } = usePostFlowInputValidationResult('photos');
  const { validationErrorText: titleError } = usePostFlowInputValidationResult('title');
  useLogOnce(() => {
    for (const element of [TakePhoto, SelectPhoto]) {
      LDPostFlowAnalyticsStep1.trackPhotosAfterSelectionShowEvent(Button, element);
    }
  });

  // The keyboard would cover what is wrong.
  const showError = useEffectEvent(() => {
    if (validationErrorText && !titleError) Keyboard.dismiss();
  });
  useEffect(() => {
    if (validationsFailed) showError();
  }, [validationsFailed]);

  return (
    <LDStack direction="column" childSeparationStep={2}>
      <LDErrorBorder direction="column" errorText={validationErrorText} baseTestID={`${baseTestID}.no-photo`}>
        <LDMargin direction="column" marginStep={2}>
          <LDStack direction="column" childSeparationStep={4}>
            <LDButton
              title={formatMessage(messages.take)}
              buttonType="secondary"
              icon={LDCameraOutline}
              onClick={() => takePhoto(TakePhoto)}
              baseTestID={`${baseTestID}.take-photo`}
            />
            <LDButton
              title={formatMessage(messages.select)}
              buttonType="secondary"
              icon={LDCameraRoll}
              onClick={() => selectPhoto(SelectPhoto)}
              baseTestID={`${baseTestID}.select-photo`}
            />
          </LDStack>
        </LDMargin>
      </LDErrorBorder>
      <LDText textAlign="center" color="secondary" baseTestID={`${baseTestID}.add-cover-photo-instruction`}>
        {formatMessage(messages.instruction)}
      </LDText>
    </LDStack>
  );
}
