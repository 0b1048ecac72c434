import { useState } from 'react';
import type { ImageStyle } from 'react-native';
import { Image as PlatformImage } from '@/platform/photos/Image';
import type { Cx } from './theme/cx';
import { makeStyles } from './theme/makeStyles';

export interface ImageProps {
  src?: string | null;
  /** What the picture shows; without it screen readers pass over it. */
  alt?: string;
  resizeMode?: 'contain' | 'cover' | 'scale-down';
  variant?: 'square' | 'rounded' | 'circle';
  /** Width over height: the box keeps its place before the picture arrives. */
  ratio?: number;
  /** Shown when `src` fails. */
  fallbackSrc?: string;
  priority?: 'low' | 'normal' | 'high';
  onLoad?: () => void;
  onError?: () => void;
  cx?: Cx<ImageStyle>;
  testId?: string;
}

export function Image({
  src,
  alt,
  resizeMode = 'cover',
  variant = 'square',
  ratio,
  fallbackSrc,
  priority,
  onLoad,
  onError,
  cx,
  testId,
}: ImageProps) {
  const styles = useStyles();
  // Failed address, not a mere flag: a recycled row shows another item's picture, which hasn't failed.
  const [failedSrc, setFailedSrc] = useState<string | null>();
  const failed = Boolean(src) && failedSrc === src;
  return (
    <PlatformImage
      source={(failed ? fallbackSrc : src) || undefined}
      alt={alt}
      contentFit={resizeMode}
      priority={priority}
      style={[styles.root, styles[variant], ratio !== undefined && { aspectRatio: ratio }, cx]}
      onLoad={onLoad}
      onError={() => {
        setFailedSrc(src);
        onError?.();
      }}
      testID={testId}
    />
  );
}

/** The picture component, for those who choose it while they draw. */
export const useImage = () => Image;

const useStyles = makeStyles(({ palette, shape }) => ({
  root: { backgroundColor: palette.common.quartz },
  square: {},
  rounded: { borderRadius: shape.borderRadius },
  circle: { borderRadius: shape.borderRadiusPill },
}));
