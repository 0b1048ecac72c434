import { GoogleAdRow } from '@/domain/ads/display/GoogleAdRow';
import type { InboxAdRow as Row } from '../state/inboxRows';
import { InboxAd } from './InboxAd';

interface InboxAdRowProps {
  ad: Row;
  index: number;
  baseTestID: string;
}

export function InboxAdRow({ ad, index, baseTestID }: InboxAdRowProps) {
  return 'adHeight' in ad ? (
    <GoogleAdRow source={ad} feedIndex={index} />
  ) : (
    <InboxAd bingAd={ad} feedIndex={index} testId={`${baseTestID}.${index}`} />
  );
}
