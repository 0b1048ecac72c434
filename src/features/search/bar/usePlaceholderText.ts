import { type MessageDescriptor, useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { searchBarMessages as messages } from './searchBar.messages';

const placeholders: Partial<Record<FeedContentType, MessageDescriptor>> = {
  [FeedContentType.Default]: messages.forSale,
  [FeedContentType.Jobs]: messages.jobs,
  [FeedContentType.Services]: messages.services,
  [FeedContentType.LocalEvents]: messages.localEvents,
  [FeedContentType.Rentals]: messages.rentals,
  [FeedContentType.Coupons]: messages.coupons,
  [FeedContentType.Community]: messages.community,
  [FeedContentType.LocalNews]: messages.localNews,
};

/** Placeholder of the empty search field: what it invites to look for. */
export function usePlaceholderText(feedContentType: FeedContentType): string {
  const { formatMessage } = useIntl();
  const placeholder = placeholders[feedContentType];
  return placeholder ? formatMessage(placeholder) : '';
}
