import { GoogleAdRow } from '@/domain/ads/display/GoogleAdRow';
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
    <GoogleAdRow source={ad} feedIndex={index} height={ad.adHeight ?? BANNER_HEIGHT} />
  ) : (
    <InboxAd bingAd={ad} feedIndex={index} testId={`${baseTestID}.${index}`} />
  );
}
