import { View } from 'react-native';
import type { ImageProps } from './Image';

/** One box and one `img`, without state: long lists hold hundreds of them. */
export const Image = ({
  source,
  alt,
  contentFit = 'cover',
  transition = 0,
  priority = 'normal',
  blurRadius = 0,
  style,
  testID,
  onLoad,
  onError,
}: ImageProps) => {
  const uri = typeof source === 'object' ? source.uri : source;
  return (
    <View
      accessible={alt !== undefined}
      role={alt === undefined ? 'presentation' : 'img'}
      aria-label={alt}
      style={[{ overflow: 'hidden' }, style]}
      testID={testID}
    >
      {uri !== undefined && (
        <img
          // A new address gets a new element, so that a recycled row never shows the last item's picture.
          key={uri}
          src={String(uri)}
          alt=""
          decoding="async"
          draggable={false}
          fetchPriority={priority === 'normal' ? 'auto' : priority}
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            objectFit: contentFit,
            filter: blurRadius > 0 ? `blur(${blurRadius}px)` : undefined,
          }}
          onLoad={({ currentTarget: picture }) => {
            if (transition > 0) picture.animate({ opacity: [0, 1] }, transition);
            onLoad?.({ width: picture.naturalWidth, height: picture.naturalHeight });
          }}
          onError={() => onError?.('The picture could not be loaded')}
        />
      )}
    </View>
  );
};
