import { View } from 'react-native';
import type { ImageProps } from './Image';

const uriOf = (source: ImageProps['source']) => (typeof source === 'object' ? source.uri : source);

/** One box and one `img`: long lists hold hundreds of them. */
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
  const uri = uriOf(source);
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
            animation: transition > 0 ? `fade-in ${transition}ms` : undefined,
          }}
          onLoad={
            onLoad &&
            (({ currentTarget }) =>
              onLoad({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight }))
          }
          onError={onError && (() => onError('The picture could not be loaded'))}
        />
      )}
    </View>
  );
};
