import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Button } from '@/kit/core/Button';
import { DialogProvider } from '@/kit/core/dialog/DialogProvider';
import { EmptyState } from '@/kit/core/EmptyState';
import { RentalsOutlined } from '@/kit/core/icons/RentalsOutlined';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { FastList } from '@/kit/core/list/FastList';
import { SkeletonContainer } from '@/kit/core/Skeleton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { useSaveRental } from '../save/useSaveRental';
import { SavedRentalTile, SavedRentalTileLoader } from './SavedRentalTile';
import { savedMessages as messages } from './saved.messages';
import { useGetSavedRentals } from './useGetSavedRentals';

const TEST_ID = 'SavedRentalsScreen';
const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];

/** The homes that somebody has put aside. */
export const SavedRentalsScreen = withProvider(function SavedRentals() {
  const { formatMessage } = useIntl();
  const { removeRentalRecord } = useSaveRental();
  const { savedRentals, refreshing, hasNextPage, error, fetchMoreSavedRentals, refetch } =
    useGetSavedRentals();
  useScreenEvents(RentalsRoute.SavedRentals);
  useErrorToast(!refreshing && savedRentals?.length ? error : undefined, refetch);

  return (
    <Screen name={RentalsRoute.SavedRentals}>
      <TitledHeader title={formatMessage(messages.title)} />
      <ScreenContent>
        <WhenLoaded
          data={savedRentals}
          error={error}
          onRetry={refetch}
          retryLabel={formatMessage(messages.retry)}
          loadingState={
            <SkeletonContainer testId={`${TEST_ID}Loader`}>
              {PLACEHOLDERS.map((place) => (
                <SavedRentalTileLoader key={place} />
              ))}
            </SkeletonContainer>
          }
        >
          {(rentals) =>
            rentals.length === 0 ? (
              <SavedRentalsEmptyState />
            ) : (
              <FastList
                data={rentals}
                keyExtractor={({ id, property }) => `${id}_${property?.id ?? ''}`}
                renderItem={({ item }) => (
                  <SavedRentalTile
                    rental={item}
                    // The person is told of a failure, and the home comes back.
                    onDelete={(rental) => void removeRentalRecord(rental).catch(() => undefined)}
                  />
                )}
                onEndReached={fetchMoreSavedRentals}
                hasMoreItems={hasNextPage}
                refreshing={refreshing}
                onRefresh={refetch}
                testId={`${TEST_ID}List`}
              />
            )
          }
        </WhenLoaded>
      </ScreenContent>
    </Screen>
  );
}, DialogProvider);

/** Shows a toast after a failed refresh: what is on show isn't the latest. */
function useErrorToast(error: unknown, retry: () => void) {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { alwaysLight } = useTheme().palette.common;
  const show = useEffectEvent(() =>
    showToast({
      icon: <WarningOutlined htmlColor={alwaysLight} />,
      title: formatMessage(messages.error),
      buttonText: formatMessage(messages.retry),
      onButtonPress: retry,
    }),
  );
  useEffect(() => {
    if (error) show();
  }, [error]);
}

function SavedRentalsEmptyState() {
  const { formatMessage } = useIntl();
  const { navigateToRentalsBrowse } = useRentalsNavigation();
  return (
    <EmptyState
      icon={<RentalsOutlined cx={{ width: 72, height: 72 }} />}
      title={formatMessage(messages.emptyTitle)}
      description={formatMessage(messages.emptyDescription)}
      actions={
        <Button variant="primary" onClick={navigateToRentalsBrowse}>
          {formatMessage(messages.emptyAction)}
        </Button>
      }
      testId="SavedRentalsEmptyState"
      cx={{ flex: 1, justifyContent: 'center' }}
    />
  );
}
