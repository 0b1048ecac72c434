import { useIntl } from 'react-intl';
import { useRateUserNavigation } from '@/domain/inbox/useRateUserNavigation';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { removeListingFromCache } from '@/domain/selling/listingCache';
import { markSoldMessages } from '@/domain/selling/markSold.messages';
import { useMarkSold } from '@/domain/selling/useMarkSold';
import { useMarkSoldAnalytics } from '@/domain/selling/useMarkSoldAnalytics';
import { useMarkSoldConfirmationDialog } from '@/domain/selling/useMarkSoldConfirmationDialog';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { useWasJustSold } from '@/domain/selling/useWasJustSold';
import { useAction } from '@/frame/useAction';
import {
  type GetUpdateListingScreenDataQuery,
  useArchiveListingMutation,
  useUpdateListingAvailableMutation,
} from '@/graphql/generated/my-listings';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { createUnsoldListingNotificationMatcher } from './unsoldListingNotification';
import { updateListingMessages as messages } from './updateListing.messages';
import { useFindAndArchiveNotification } from './useFindAndArchiveNotification';
import { useUpdateListingAnalytics } from './useUpdateListingAnalytics';

export type UnsoldListing = NonNullable<GetUpdateListingScreenDataQuery['listing']>;

interface UpdateListing {
  listingId: string;
  listing: UnsoldListing;
  /** Number of people who have written about the listing. */
  discussionCount: number;
}

/** The answers to whether a listing is still for sale. Each closes the screen once the server has taken it. */
export function useUpdateListingCTAs({ listingId, listing, discussionCount }: UpdateListing) {
  const [confirmAvailable] = useUpdateListingAvailableMutation();
  const [archive] = useArchiveListingMutation();
  const markSold = useMarkSold();
  const analytics = useUpdateListingAnalytics(listingId, listing.state);
  const { trackMarkSoldEvent } = useMarkSoldAnalytics();
  const { openMarkSoldDialog } = useMarkSoldConfirmationDialog();
  const { findAndRemoveNotification } = useFindAndArchiveNotification();
  const { navigateToRateUser } = useRateUserNavigation();
  const { showUpdatedToast, showArchivedToast } = useUpdateListingToasts(listingId);
  const closeScreen = useCloseScreen();
  const wasJustSold = useWasJustSold();

  function finish(onClosed?: () => void) {
    // A question that stays in the inbox does no harm.
    findAndRemoveNotification(createUnsoldListingNotificationMatcher(listingId)).catch(() => undefined);
    closeScreen(onClosed);
  }

  const available = useAction(async () => {
    await confirmAvailable({ variables: { input: { listingId } } });
    analytics.trackMarkAvailableSuccess();
    finish();
    showUpdatedToast();
  });

  const archived = useAction(async () => {
    await archive({ variables: { listingId }, update: removeListingFromCache([listingId]) });
    analytics.trackArchiveSuccess();
    finish();
    showArchivedToast(await wasJustSold({ listingId, state: listing.state }));
  });

  const sold = useAction(async () => {
    await markSold({ id: listing.id, listingId });
    analytics.trackMarkSoldSuccess(discussionCount);
    trackMarkSoldEvent(listing);
    finish(() => {
      if (discussionCount > 0) navigateToRateUser({ listingId });
    });
  });

  return {
    handleMarkAvailable: () => void available.run(),
    markingAvailable: available.loading,
    handleArchive: () => void archived.run(),
    archiving: archived.loading,
    handleMarkSold: () => openMarkSoldDialog(() => void sold.run()),
    markingSold: sold.loading,
  };
}

/** Toasts that outlast the screen, and lead to where the listing is now. */
function useUpdateListingToasts(listingId: string) {
  const { formatMessage } = useIntl();
  const { alwaysLight } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const { navigateToMyListings } = useMyListingsNavigation();

  const show = (title: string, onView: () => void) =>
    showToast({
      title,
      icon: <CheckOutlined htmlColor={alwaysLight} />,
      buttonText: formatMessage(messages.view),
      onButtonPress: onView,
    });

  return {
    showUpdatedToast: () =>
      show(formatMessage(messages.updated), () =>
        navigateToItemDetail({ originScreenName: MyListingsRoute.UpdateListing, listingId }),
      ),
    showArchivedToast: (wasJustSold: boolean) =>
      show(formatMessage(wasJustSold ? markSoldMessages.justSold : messages.archived), () =>
        navigateToMyListings({ status: 'archived' }),
      ),
  };
}
