import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useItemDetailData } from './ItemDetailDataContext';
import { itemDetailMessages as messages } from './itemDetail.messages';

/** Whoever follows an old link learns at once that the item is gone. */
export function useShowRemovedItemErrorDialog() {
  const isRemoved = useItemDetailData().loadedListing?.isRemoved;
  const { formatMessage } = useIntl();
  const tell = useEffectEvent(() => {
    LDCommonNavs.presentError({
      ldException: {
        title: formatMessage(messages.removedTitle),
        message: formatMessage(messages.removed),
      },
    });
  });
  useEffect(() => {
    if (isRemoved) tell();
  }, [isRemoved]);
}
