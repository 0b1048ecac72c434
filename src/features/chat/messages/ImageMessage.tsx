import { useIntl } from 'react-intl';
import type { ChatImage } from '@/data/transforms/chatRows';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ChatMessageWrapper, type ChatMessageWrapperProps } from './ChatMessageWrapper';
import { photoMessage } from './messageKinds.messages';

export interface ImageMessageProps extends Omit<ChatMessageWrapperProps, 'children' | 'reaction'> {
  image: ChatImage;
}

const LONG_SIDE = 200;
const SHORT_SIDE = 168;

export function ImageMessage({ image, ...wrapper }: ImageMessageProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { src, alt, width = 0, height = 0 } = image;
  const isPortrait = width < height;
  const size = isPortrait
    ? { width: SHORT_SIDE, height: LONG_SIDE }
    : { width: LONG_SIDE, height: SHORT_SIDE };
  return (
    <ChatMessageWrapper {...wrapper}>
      <Image src={src} alt={alt || formatMessage(photoMessage)} cx={[styles.photo, size]} />
    </ChatMessageWrapper>
  );
}

const useStyles = makeStyles(({ shape }) => ({ photo: { borderRadius: shape.borderRadius } }));
