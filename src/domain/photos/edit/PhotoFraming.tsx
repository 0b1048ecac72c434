import { useState } from 'react';
import { useIntl } from 'react-intl';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Cropper } from '@/kit/native/Cropper';
import { cropOf } from '@/kit/native/cropping';
import { LDText } from '@/kit/native/LDText';
import { useCropping } from '@/kit/native/useCropping';
import type { Placement, Size } from '@/kit/native/zoomAt';
import { PhotoEditFrame, type PhotoEditFrameProps } from './PhotoEditFrame';
import { photoEditMessages as messages } from './photoEdit.messages';

interface PhotoFramingProps extends Pick<PhotoEditFrameProps, 'screenName' | 'onCancel' | 'onRotate'> {
  photo: Size & { uri: string };
  /** Window through which the photo is to be seen, in points of the screen. */
  window: Size;
  initialPlacement?: Placement;
  /** Resets what has been changed besides the placement. */
  onReset?: () => void;
  /** Hears the chosen part: `frame` is in pixels of the photo. */
  onDone: (frame: ReturnType<typeof cropOf>, placement: Placement) => void;
}

/** Photo framing: a photo is moved and enlarged behind a window. Another photo needs another `key`. */
export function PhotoFraming({
  photo,
  window,
  initialPlacement,
  onReset,
  onDone,
  ...frame
}: PhotoFramingProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [size] = useState({ width: photo.width, height: photo.height });
  const cropping = useCropping(size, window, initialPlacement);

  const zoomButton = (label: string, sign: string, zoom: () => void) => (
    <IconButton aria-label={label} onClick={zoom}>
      <LDText textType="headline2" color="alwaysLight">
        {sign}
      </LDText>
    </IconButton>
  );
  return (
    <PhotoEditFrame
      {...frame}
      onReset={() => {
        cropping.reset();
        onReset?.();
      }}
      onDone={() => {
        const placement = cropping.getPlacement();
        onDone(cropOf(placement, size, window), placement);
      }}
      controls={
        <>
          {zoomButton(formatMessage(messages.zoomOut), '−', cropping.zoomOut)}
          {zoomButton(formatMessage(messages.zoomIn), '+', cropping.zoomIn)}
        </>
      }
    >
      <GestureDetector gesture={cropping.gesture} touchAction="none">
        <Box cx={styles.stage} collapsable={false}>
          <Animated.View style={[cropping.covering, cropping.transform]}>
            <Image src={photo.uri} alt={formatMessage(messages.photo)} cx={styles.photo} />
          </Animated.View>
          <Cropper window={window} />
        </Box>
      </GestureDetector>
    </PhotoEditFrame>
  );
}

const useStyles = makeStyles(() => ({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { width: '100%', height: '100%', backgroundColor: 'transparent' },
}));
