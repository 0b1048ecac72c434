import { LDGoogleAd } from '@/domain/ads/display/LDGoogleAd';
import { Box } from '@/kit/core/Box';
import type { InboxAdRow as Row } from '../state/inboxRows';
import { InboxAd } from './InboxAd';

interface InboxAdRowProps {
  ad: Row;
  index: number;
  baseTestID: string;
}

/** Height of an ad whose network hasn't said it. */
const BANNER_HEIGHT = 50;

export function InboxAdRow({ ad, index, baseTestID }: InboxAdRowProps) {
  return 'adHeight' in ad ? (
    <Box cx={{ height: ad.adHeight ?? BANNER_HEIGHT }}>
      <LDGoogleAd source={ad} feedIndex={index} />
    </Box>
  ) : (
    <InboxAd bingAd={ad} feedIndex={index} testId={`${baseTestID}.${index}`} />
  );
}
