import { useEffect, useState } from 'react';
import { readInstant } from '@/config/format/readDate';
import { getRemainingTimeAsSeconds } from '@/config/format/remainingTime';
import { PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS } from './heldBack';

interface EarlyAccessOptions {
  isDataLoading?: boolean;
  /** Whether listings are held back at all for this viewer. */
  isItForPremiumUsers: boolean;
  postDate?: string | null;
}

const isHeldBack = (initialTime: number) =>
  initialTime > 0 && getRemainingTimeAsSeconds(PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS, initialTime) > 0;

/** Whether a listing is still kept for premium members; it tells when that ends. */
export function usePremiumEarlyAccess({
  isDataLoading = false,
  isItForPremiumUsers,
  postDate,
}: EarlyAccessOptions) {
  const initialTime = readInstant(postDate)?.getTime() ?? 0;
  const [result, setResult] = useState(() => ({
    isLoading: true,
    showEarlyAccess: isItForPremiumUsers && isHeldBack(initialTime),
  }));

  useEffect(() => {
    if (isDataLoading) return undefined;
    function decide() {
      const showEarlyAccess = isItForPremiumUsers && isHeldBack(initialTime);
      setResult((known) =>
        known.isLoading || known.showEarlyAccess !== showEarlyAccess
          ? { isLoading: false, showEarlyAccess }
          : known,
      );
      return showEarlyAccess;
    }
    // What is over stays over: the rows of a long list need no timers.
    if (!decide()) return undefined;
    const timer = setInterval(() => decide() || clearInterval(timer), 1000);
    return () => clearInterval(timer);
  }, [isDataLoading, isItForPremiumUsers, initialTime]);

  return { ...result, heldBackSeconds: PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS, initialTime };
}
