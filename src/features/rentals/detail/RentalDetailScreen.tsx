import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { useAnimatedItemDetailHeader } from '@/domain/listing/useAnimatedItemDetailHeader';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Box } from '@/kit/core/Box';
import { DialogProvider } from '@/kit/core/dialog/DialogProvider';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { useRouteParams } from '@/navigation/useRouteParams';
import { CheckAvailabilityBottomSheet } from '../availability/CheckAvailabilityBottomSheet';
import { useCheckAvailabilityFormBottomSheet } from '../availability/useCheckAvailabilityFormBottomSheet';
import { RentalsScreenNames } from '../rentalsNames';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { detailMessages as messages } from './detail.messages';
import { useRentalDetailData } from './RentalDetailContext';
import { RentalDetailProvider } from './RentalDetailProvider';
import { RentalDetailScreenFooter } from './RentalDetailScreenFooter';
import { RentalDetailScreenHeader } from './RentalDetailScreenHeader';
import { RentalNotFoundContent } from './RentalNotFoundContent';
import { ApartmentListLogo } from './sections/ApartmentListLogo';
import { RentalDetailAmenities } from './sections/RentalDetailAmenities';
import { RentalDetailDescription } from './sections/RentalDetailDescription';
import { RentalDetailGallery } from './sections/RentalDetailGallery';
import { RentalDetailMap } from './sections/RentalDetailMap';
import { RentalDetailPropertyDetails } from './sections/RentalDetailPropertyDetails';
import { RentalDetailSummary } from './sections/RentalDetailSummary';
import { RentalDetailUnitsList } from './sections/RentalDetailUnitsList';
import { useUnavailableRentalDialog } from './useUnavailableRentalDialog';

/** A home for rent, with its building and its neighbours. */
export const RentalDetailScreen = withProvider(
  withProvider(function RentalDetail() {
    const { loading, notFound } = useRentalDetailData();
    useScreenEvents(RentalsRoute.RentalDetail);
    useNoticeOfAnotherHome();
    if (!notFound || loading) return <RentalDetailPage />;
    return (
      <Screen name={RentalsRoute.RentalDetail}>
        <RentalNotFoundContent />
      </Screen>
    );
  }, RentalDetailProvider),
  DialogProvider,
);

/** The home that was opened is gone: the server has answered with another one of its building. */
function useNoticeOfAnotherHome() {
  const { id } = useRouteParams<{ id: string }>();
  const { rental } = useRentalDetailData();
  const { openUnavailableRentalDialog } = useUnavailableRentalDialog();
  // The other home keeps the mark in the cache, where its own page finds it too.
  const isAnother = Boolean(rental?.isFanout) && rental?.id !== id;
  const notice = useEffectEvent(openUnavailableRentalDialog);
  useEffect(() => {
    if (isAnother) notice();
  }, [isAnother]);
}

function RentalDetailPage() {
  const styles = useStyles();
  const { scrollHandler, ...scroll } = useAnimatedItemDetailHeader();
  const { rental, loading, error, searchSessionId, viewOrigin } = useRentalDetailData();
  const { open, onOpen, onClose } = useCheckAvailabilityFormBottomSheet();
  const { trackContactAgentButtonClick } = useRentalsAnalytics();

  function contactAgent() {
    if (!rental) return;
    const screenName = RentalsScreenNames.Details;
    trackContactAgentButtonClick({ rental, screenName, searchSessionId, viewOrigin });
    onOpen();
  }

  return (
    <Screen name={RentalsRoute.RentalDetail} edges={['left', 'right', 'bottom']} disableKeyboardAvoidance>
      <RentalDetailScreenHeader {...scroll} />
      <ScrollView
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        scrollEnabled={!loading}
        style={styles.page}
        testID="RentalDetailScreen"
      >
        <RentalDetailGallery />
        <Box cx={styles.content}>
          {error && !loading ? (
            <RentalDetailFailure />
          ) : (
            <>
              <RentalDetailSummary />
              <RentalDetailUnitsList />
              <RentalDetailDescription />
              <RentalDetailAmenities />
              <RentalDetailPropertyDetails />
              <RentalDetailMap />
              <ApartmentListLogo />
            </>
          )}
        </Box>
      </ScrollView>
      {(rental || loading) && <RentalDetailScreenFooter loading={loading} onOpen={contactAgent} />}
      {open && rental && (
        <CheckAvailabilityBottomSheet
          rental={rental}
          searchSessionId={searchSessionId}
          screenName={RentalsRoute.RentalDetail}
          viewOrigin={viewOrigin}
          onClose={onClose}
        />
      )}
    </Screen>
  );
}

function RentalDetailFailure() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { error, refetch } = useRentalDetailData();
  return (
    <ErrorState
      error={error}
      actions={[
        {
          label: formatMessage(messages.tryAgain),
          isRetry: true,
          onPress: () => refetch().catch(() => undefined),
          testId: 'ErrorRetryButton',
        },
      ]}
      cx={styles.failure}
      testId="ErrorState"
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { gap: spacing(2), padding: spacing(2) },
  failure: { marginTop: spacing(26) },
}));
