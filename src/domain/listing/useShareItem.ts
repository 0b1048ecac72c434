import { useIntl } from 'react-intl';
import { getWebsiteUrl } from '@/config/environment';
import { LDShare } from '@/navigation/LDShare';
import { loadEnvironment } from '@/state/environment';
import { shareItemMessages } from './shareItem.messages';

/** An item's path in the app, and its address for those who haven't got the app. */
export function buildListingShareURL(listingId: string) {
  const url = `/item/detail/${listingId}/`;
  return { url, desktopUrl: getWebsiteUrl(loadEnvironment()) + url };
}

export interface SharedItem {
  listingId?: string | null;
  title?: string | null;
}

/** Shares an item through the apps in which people write to each other. */
export function useShareItem() {
  const { formatMessage } = useIntl();
  return {
    shareItem: async ({ listingId, title }: SharedItem) => {
      if (!listingId || !title) return;
      const message = formatMessage(shareItemMessages.shareItemMessage);
      await LDShare.share({ title, message, ...buildListingShareURL(listingId) });
    },
  };
}
