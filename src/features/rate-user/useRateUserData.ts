import { useIntl } from 'react-intl';
import { isConnectionError } from '@/data/errors/ErrorType';
import { sameId } from '@/data/ids';
import { sendOrAsk } from '@/data/sendOrAsk';
import {
  type RatedUserFragment,
  useGetRateTransactionQuery,
  useRateTransactionMutation,
} from '@/graphql/generated/ratings';
import { useAuthUserId } from '@/state/session/session';
import { rateUserMessages as messages } from './rateUser.messages';

/** Somebody who can be rated, or the answer that it was nobody. */
export interface RatedPerson {
  id: string;
  primaryText: string;
  secondaryText?: string;
  avatar?: string;
}

export const SOLD_ELSEWHERE = 'SOLD_ELSEWHERE';

const transformPerson = ({ id, profile }: RatedUserFragment): RatedPerson => ({
  id: String(id),
  primaryText: profile?.name ?? '',
  secondaryText: profile?.publicLocationName || undefined,
  avatar: profile?.avatars?.normalImage || undefined,
});

/** The sale, and on which side of it the signed-in person stands. */
export function useRateUserData(listingId: string) {
  const { formatMessage } = useIntl();
  const userId = useAuthUserId();
  const { data, loading, error, refetch } = useGetRateTransactionQuery({
    variables: { listingId },
    fetchPolicy: 'network-only',
  });
  const sale = data?.rateTransaction;
  const owner = sale?.listing?.owner;
  const isRatingBuyer = sameId(owner?.id, userId);

  const [sendRating, { loading: submitting }] = useRateTransactionMutation({
    update: (cache) => {
      // The seller's lists offer the rating no longer.
      const id = isRatingBuyer && sale?.listing && cache.identify({ ...sale.listing, __typename: 'Listing' });
      if (!id) return;
      cache.modify<{ itemActions: object | null }>({
        id,
        fields: { itemActions: (actions) => actions && { ...actions, allowRating: false } },
      });
    },
  });

  return {
    // Loading lasts until the user is known, or a seller would be taken for the buyer.
    loading: loading || userId === undefined,
    // What could not be loaded anew is still on the screen, with what was chosen there.
    error: data ? undefined : error,
    /** What still fails shows again. */
    reload: () => refetch().catch(() => undefined),
    submitting,
    isRatingBuyer,
    alreadyRated: Boolean(sale?.alreadyRated),
    listing: sale?.listing ?? undefined,
    owner: owner ? transformPerson(owner) : undefined,
    confirmedBuyer: sale?.confirmedBuyer ? transformPerson(sale.confirmedBuyer) : undefined,
    buyers: [
      ...(sale?.users ?? []).map(transformPerson),
      {
        id: SOLD_ELSEWHERE,
        primaryText: formatMessage(messages.soldElsewhere),
        secondaryText: formatMessage(messages.soldElsewhereText),
      },
    ],
    /** Words to choose from for each number of stars. */
    attributes: new Map(sale?.starAttributes?.map(({ stars, attributes }) => [stars, attributes ?? []])),
    /** Rates the other side. Without a person the sale took place elsewhere, or not at all. */
    rateTransaction: (rating: { userId?: string; stars?: number; attributes?: string[] }) =>
      sendOrAsk(
        () => sendRating({ variables: { data: { listingId, ...rating } } }),
        async () => (await refetch()).data?.rateTransaction?.alreadyRated,
        isConnectionError,
      ),
  };
}
