import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPlusIcon } from '@/kit/native/icons/LDPlusIcon';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { TILE_SIZE } from './CoverPhoto';
import { countMessage, photoMessages as messages } from './photos.messages';
import { useAddPhotos } from './useAddPhotos';
import { usePhotoSelection } from './usePhotoSelection';

const { AddPhoto: Element } = PostFlowStepOneElement;

export function AddPhoto({ baseTestID }: { baseTestID: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { selectPhoto } = useAddPhotos();
  const { selectedPhotos, maxNumberOfPhotos } = usePhotoSelection();
  const testID = `${baseTestID}.add-photo`;
  useLogOnce(() =>
    LDPostFlowAnalyticsStep1.trackPhotosAfterSelectionShowEvent(AnalyticsElementType.Button, Element),
  );
  return (
    <ButtonBase onClick={() => selectPhoto(Element)} testId={testID} cx={styles.tile}>
      <LDSVG localSVG={LDPlusIcon} tint="link" />
      <LDText textType="tertiaryBody1" color="link">
        {formatMessage(messages.add)}
      </LDText>
      <LDText textType="tertiaryBody2" color="secondary" baseTestID={`${testID}.count`}>
        {formatMessage(countMessage, { selectedPhotoCount: selectedPhotos.length, maxNumberOfPhotos })}
      </LDText>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.common.limestone,
  },
}));
