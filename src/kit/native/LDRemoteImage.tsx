import type { DimensionValue } from 'react-native';
import { Image } from '@/kit/core/Image';

export interface LDRemoteImageProps {
  source?: { uri?: string | null };
  /** What the picture shows; without it screen readers pass over it. */
  accessibilityLabel?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Width over height. */
  aspectRatio?: number;
  borderRadius?: number;
  resizeMode?: 'cover' | 'contain';
  onError?: () => void;
  baseTestID?: string;
}

export const LDRemoteImage = ({
  source,
  accessibilityLabel,
  width,
  height,
  aspectRatio,
  borderRadius,
  resizeMode,
  onError,
  baseTestID,
}: LDRemoteImageProps) => (
  <Image
    src={source?.uri}
    alt={accessibilityLabel}
    ratio={aspectRatio}
    resizeMode={resizeMode}
    onError={onError}
    cx={{ width, height, borderRadius }}
    testId={baseTestID}
  />
);

/** A picture on the device: a photo of the library, a thumbnail as data. It loads the same way. */
export const LDLocalImage = LDRemoteImage;
