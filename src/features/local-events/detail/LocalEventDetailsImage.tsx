import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { SkeletonImage } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { EVENT_IMAGE_ASPECT_RATIO } from '../eventImage';
import { useLocalEventsImagesExperiment } from '../useLocalEventsImagesExperiment';
import { useLocalEventDetailData } from './LocalEventDetailContext';

/** Whether a picture lies at the top of the page, or may come there. */
export function useHasEventImage() {
  const { localEventDetails, loading } = useLocalEventDetailData();
  const { isLocalEventsImagesEnabled } = useLocalEventsImagesExperiment();
  const isExpected = localEventDetails ? Boolean(localEventDetails.detailImageUrl) : loading;
  return isLocalEventsImagesEnabled && isExpected;
}

export function LocalEventDetailsImage() {
  const styles = useStyles();
  const { detailImageUrl } = useLocalEventDetailData().localEventDetails ?? {};
  const [settledUrl, setSettledUrl] = useState<string | null>();
  const settle = () => setSettledUrl(detailImageUrl);
  if (!useHasEventImage()) return null;
  return (
    <Box cx={{ aspectRatio: EVENT_IMAGE_ASPECT_RATIO }}>
      {detailImageUrl && <Image src={detailImageUrl} onLoad={settle} onError={settle} cx={styles.fill} />}
      {(!detailImageUrl || settledUrl !== detailImageUrl) && (
        <SkeletonImage variant="rectangular" cx={styles.fill} />
      )}
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
}));
