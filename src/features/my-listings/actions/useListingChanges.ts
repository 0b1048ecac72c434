import { type MessageDescriptor, useIntl } from 'react-intl';
import { useRefetchAllFeeds } from '@/domain/feed/useRefetchAllFeeds';
import { removeListingFromCache, removeListingPopdownFromCache } from '@/domain/selling/listingCache';
import { markSoldMessages } from '@/domain/selling/markSold.messages';
import { useMarkSold } from '@/domain/selling/useMarkSold';
import { useWasJustSold } from '@/domain/selling/useWasJustSold';
import { usePresentError } from '@/frame/usePresentError';
import {
  useArchiveListingMutation,
  useBulkArchiveListingMutation,
  useBulkUnarchiveListingMutation,
  useDismissShippingPopdownMutation,
  useUnarchiveListingMutation,
} from '@/graphql/generated/my-listings';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { useSetStatusModal } from '@/kit/native/status/useSetStatusModal';
import { logError } from '@/platform/debugLog';
import type { MyListing } from '../data/MyListingsDataContext';
import { statusMessages as messages } from './status.messages';

type OnProgress = (doneIds: readonly string[]) => void;

/** The server changes all listings of a request or none: hundreds at once would all fail with one. */
const BATCH = 50;

/** Changes the seller's listings, and shows it wherever they are seen. */
export function useListingChanges() {
  const { formatMessage } = useIntl();
  const openStatus = useSetStatusModal();
  const { closeDialog } = useDialog();
  const presentError = usePresentError();
  const { refetchAllFeeds } = useRefetchAllFeeds();
  const wasJustSold = useWasJustSold();
  const [archive] = useArchiveListingMutation();
  const [unarchive] = useUnarchiveListingMutation();
  const [bulkArchive] = useBulkArchiveListingMutation();
  const [bulkUnarchive] = useBulkUnarchiveListingMutation();
  const markSold = useMarkSold();
  const [dismissPopdown] = useDismissShippingPopdownMutation();

  /** Rejects when the action does. */
  async function run(
    doing: MessageDescriptor,
    done: MessageDescriptor,
    action: () => Promise<unknown>,
    findOtherEnd?: () => Promise<MessageDescriptor | undefined>,
  ) {
    const status = openStatus(formatMessage(doing));
    try {
      await action();
      status.setStatusModalSuccess(formatMessage((await findOtherEnd?.()) ?? done));
    } catch (error) {
      logError(error, 'My listings');
      status.resetStatusModal();
      throw error;
    } finally {
      // Feeds are loaded anew: what has left the market must not be offered any longer. Nobody waits for it.
      refetchAllFeeds().catch(() => undefined);
    }
  }

  /** Answers whether it worked; who asked for it has read why not. */
  async function runAndTell(...args: Parameters<typeof run>) {
    try {
      await run(...args);
      return true;
    } catch (error) {
      closeDialog();
      presentError({ error });
      return false;
    }
  }

  async function inBatches(
    listingIds: readonly string[],
    send: (listingIds: string[]) => Promise<unknown>,
    onProgress?: OnProgress,
  ) {
    for (let start = 0; start < listingIds.length; start += BATCH) {
      const batch = listingIds.slice(start, start + BATCH);
      await send(batch);
      onProgress?.(batch);
    }
  }

  return {
    handleArchive: ({ listingId, state }: MyListing) =>
      runAndTell(
        messages.archiving,
        messages.archived,
        () => archive({ variables: { listingId }, update: removeListingFromCache([listingId]) }),
        async () => ((await wasJustSold({ listingId, state })) ? markSoldMessages.justSold : undefined),
      ),

    handleUnarchive: ({ listingId }: MyListing) =>
      runAndTell(messages.unarchiving, messages.unarchived, () =>
        unarchive({
          variables: { listingId },
          update: removeListingFromCache([listingId], { isArchived: false }),
        }),
      ),

    /** Rejects at the first batch that fails; `onProgress` has told by then which listings are done. */
    handleBulkArchive: (ids: readonly string[], onProgress?: OnProgress) =>
      run(messages.archiving, messages.archived, () =>
        inBatches(
          ids,
          (listingIds) =>
            bulkArchive({ variables: { listingIds }, update: removeListingFromCache(listingIds) }),
          onProgress,
        ),
      ),

    handleBulkUnarchive: (ids: readonly string[], onProgress?: OnProgress) =>
      run(messages.unarchiving, messages.unarchived, () =>
        inBatches(
          ids,
          (listingIds) =>
            bulkUnarchive({
              variables: { listingIds },
              update: removeListingFromCache(listingIds, { isArchived: false }),
            }),
          onProgress,
        ),
      ),

    handleMarkSold: (listing: MyListing) =>
      runAndTell(messages.markingSold, messages.markedSold, () => markSold(listing)),

    async handleDismissShippingPopdown(listingId: string) {
      try {
        await dismissPopdown({ variables: { listingId }, update: removeListingPopdownFromCache(listingId) });
      } catch (error) {
        logError(error, 'Shipping notice');
      }
    },
  };
}
