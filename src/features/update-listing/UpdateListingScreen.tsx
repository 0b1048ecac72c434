import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useGetUpdateListingScreenDataQuery } from '@/graphql/generated/my-listings';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useScreenParams } from '@/navigation/useScreenParams';
import { UpdateListingScreenContent } from './UpdateListingScreenContent';
import { updateListingMessages as messages } from './updateListing.messages';

const NAME = MyListingsRoute.UpdateListing;

/** Here listings end after some time, unless their sellers say that they are still there. */
const MARKET_WITH_EXPIRY = '820';

/** Asks sellers whether something that hasn't sold for long is still for sale. */
export function UpdateListingScreen() {
  useScreenEvents(NAME);
  const params = useScreenParams(NAME, 'listingId');
  return (
    <Screen name={NAME} testId={NAME}>
      {params && <Question listingId={params.listingId} />}
    </Screen>
  );
}

function Question({ listingId }: { listingId: string }) {
  const { formatMessage } = useIntl();
  const { data, error, refetch } = useGetUpdateListingScreenDataQuery({
    variables: { listingId, data: { listingId } },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const listing = data?.listing;
  const title = listing?.dma?.id === MARKET_WITH_EXPIRY ? messages.expired : messages.title;

  return (
    <>
      <TitledHeader
        title={listing || error ? formatMessage(title) : ' '}
        BackButtonProps={{ 'aria-label': formatMessage(messages.back), testId: `${NAME}BackButton` }}
      />
      <ScreenContent gutter scrollable>
        {!listing && !error && <Spinner testId={`${NAME}spinner`} />}
        {error && (
          <ErrorState
            error={error}
            mayBeGone
            actions={[
              {
                label: formatMessage(messages.tryAgain),
                isRetry: true,
                onPress: () => refetch().catch(() => undefined),
                testId: `${NAME}ErrorRetryButton`,
              },
            ]}
            testId={`${NAME}ErrorState`}
          />
        )}
        {listing && (
          <UpdateListingScreenContent
            listingId={listingId}
            listing={listing}
            discussionCount={data.sellerDiscussionsPaged?.discussions?.length ?? 0}
            testId={NAME}
          />
        )}
      </ScreenContent>
    </>
  );
}
