import { useIntl } from 'react-intl';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { AddPhoto } from './AddPhoto';
import { CoverPhoto } from './CoverPhoto';
import { ListingSelectedPhotos } from './ListingSelectedPhotos';
import { photoMessages as messages } from './photos.messages';
import { usePhotoSelection } from './usePhotoSelection';

export function PhotoSelectionWithPhotos({ baseTestID }: { baseTestID: string }) {
  const { formatMessage } = useIntl();
  const { selectedPhotos, maxNumberOfPhotos } = usePhotoSelection();
  return (
    <LDStack direction="column" childSeparationStep={3}>
      <LDFlex axisDistribution="center" cx={{ columnGap: 16 }}>
        <CoverPhoto baseTestID={baseTestID} />
        {selectedPhotos.length < maxNumberOfPhotos && <AddPhoto baseTestID={baseTestID} />}
      </LDFlex>
      {selectedPhotos.length > 1 && (
        <ListingSelectedPhotos selectedPhotos={selectedPhotos.slice(1)} baseTestID={baseTestID} />
      )}
      <LDStack direction="column" childSeparationStep={1}>
        <PhotoInstructionRow text={formatMessage(messages.tapToEdit)} testID={`${baseTestID}.edit`} />
        {selectedPhotos.length > 2 && (
          <PhotoInstructionRow text={formatMessage(messages.rearrange)} testID={`${baseTestID}.rearrange`} />
        )}
      </LDStack>
    </LDStack>
  );
}

const PhotoInstructionRow = ({ text, testID }: { text: string; testID: string }) => (
  <LDStack direction="row" childSeparationStep={2} crossAxisDistribution="center">
    <EditOutlined color="secondary" testId={testID} cx={{ width: 12, height: 12 }} />
    <LDText textType="tertiaryBody2" color="secondary">
      {text}
    </LDText>
  </LDStack>
);
