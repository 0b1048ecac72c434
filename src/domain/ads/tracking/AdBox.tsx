import { Box, type BoxProps } from '@/kit/core/Box';
import { TrackedBox, type TrackedBoxProps } from '@/kit/core/visibility/TrackedBox';
import type { AdTrackingPayload } from './adTracking';
import { useAdImpressionHandlers } from './useAdImpressionHandlers';
import { AD_IMPRESSION_SETTINGS } from './visibilitySettings';

interface AdBoxProps extends Omit<BoxProps, 'ref'>, Pick<TrackedBoxProps, 'onVisibilityChange'> {
  payload: AdTrackingPayload;
  /** Called when the ad is on screen for the first time. */
  onSeen?: () => void;
}

/** Stands around every ad that the app draws, and reports when it is seen. */
export function AdBox({ payload, onSeen, onVisibilityChange, ...props }: AdBoxProps) {
  const { handleAdImpressionTracking, handleViewableAdImpressionTracking } = useAdImpressionHandlers();
  const { ldAdId } = payload.trackableAd;
  if (!ldAdId) return <Box {...props} />;
  return (
    <TrackedBox
      {...props}
      onVisibilityChange={onVisibilityChange}
      visibilityKey={ldAdId}
      visibilitySettings={AD_IMPRESSION_SETTINGS}
      onVisibilityTriggered={(states) => {
        if (states.includes('pixelImpression')) {
          handleAdImpressionTracking(payload);
          onSeen?.();
        }
        if (states.includes('viewableImpression')) handleViewableAdImpressionTracking(payload);
      }}
    />
  );
}
