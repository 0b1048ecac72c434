import { Image as ExpoImage } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface ImageSource {
  uri: string;
  headers?: Record<string, string>;
}

export interface ImageProps {
  /** An address, or a picture of the app itself (`require`). */
  source: ImageSource | string | number | undefined;
  /** What the picture shows; without it the screen reader passes over the picture. */
  alt?: string;
  contentFit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down';
  /** Milliseconds of the fade when the picture arrives. */
  transition?: number;
  priority?: 'low' | 'normal' | 'high';
  blurRadius?: number;
  /** Reserves the box; the picture never changes its size. */
  style?: StyleProp<ImageStyle>;
  testID?: string;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: (message: string) => void;
}

const keyOf = (source: ImageProps['source']) => String(typeof source === 'object' ? source.uri : source);

export const Image = ({ source, alt, transition = 0, style, onLoad, onError, ...rest }: ImageProps) => (
  <ExpoImage
    {...rest}
    source={source}
    alt={alt}
    accessible={alt !== undefined}
    accessibilityRole="image"
    transition={transition}
    // Rows of lists are recycled: the last item's picture must not stand in for the next one's.
    recyclingKey={keyOf(source)}
    style={[{ overflow: 'hidden' }, style]}
    onLoad={onLoad && ((event) => onLoad({ width: event.source.width, height: event.source.height }))}
    onError={onError && ((event) => onError(event.error))}
  />
);
