import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { isSystemUser, sameId } from '@/data/ids';
import { useAnimatedItemDetailHeader } from '@/domain/listing/useAnimatedItemDetailHeader';
import { useLocalEventEditFlowEnabled } from '@/domain/local-events/useLocalEventGates';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { useAuthUserId } from '@/state/session/session';
import { EventPostFlowFab } from '../feed/EventPostFlowFab';
import { useLocalEventsAnalytics } from '../useLocalEventsAnalytics';
import { detailMessages as messages } from './detail.messages';
import { useLocalEventDetailData } from './LocalEventDetailContext';
import { LocalEventDetailInfo } from './LocalEventDetailInfo';
import { LocalEventDetailNotFoundContent } from './LocalEventDetailNotFoundContent';
import { LocalEventDetailProvider } from './LocalEventDetailProvider';
import { LocalEventDetailsImage } from './LocalEventDetailsImage';
import { LocalEventFooter } from './LocalEventFooter';
import { LocalEventOwnerProfileRow } from './LocalEventOwnerProfileRow';
import { LocalEventsDetailScreenHeader } from './LocalEventsDetailScreenHeader';
import { LocalEventsDetailsBody } from './LocalEventsDetailsBody';

const NAME = LocalEventsRoute.LocalEventsDetails;

/** An event in full, with the way to its tickets. */
export const LocalEventDetailScreen = withProvider(function LocalEventDetail() {
  const { scrollHandler, ...scroll } = useAnimatedItemDetailHeader();
  const { error } = useLocalEventDetailData();
  useScreenEvents(NAME);
  useLogDetail();
  return (
    <Screen name={NAME} edges={['left', 'right', 'bottom']} testId="LocalEventDetailScreen">
      <LocalEventsDetailScreenHeader {...scroll} />
      {error ? (
        <Failure />
      ) : (
        <>
          <Box cx={{ flex: 1 }}>
            <ScrollView onScroll={scrollHandler} scrollEventThrottle={16}>
              <LocalEventDetailsImage />
              <Content />
            </ScrollView>
            <EditButton />
          </Box>
          <LocalEventFooter />
        </>
      )}
    </Screen>
  );
}, LocalEventDetailProvider);

function useLogDetail() {
  const { localEventDetails, loading, error } = useLocalEventDetailData();
  const { logEventDetail } = useLocalEventsAnalytics();
  const log = useEffectEvent(() => {
    if (localEventDetails && !loading && !error)
      logEventDetail(LocalEventsRoute.LocalEvents, localEventDetails);
  });
  useEffect(() => log(), [localEventDetails, loading, error]);
}

function Content() {
  const styles = useStyles();
  const { ownerProfile, ownerId } = useLocalEventDetailData().localEventDetails ?? {};
  return (
    <Box cx={styles.content}>
      <LocalEventDetailInfo />
      {ownerProfile && Boolean(ownerId) && !isSystemUser(ownerId) && (
        <LocalEventOwnerProfileRow ownerProfile={ownerProfile} />
      )}
      <LocalEventsDetailsBody />
    </Box>
  );
}

/** Edit button for whoever has posted the event, until it is over. */
function EditButton() {
  const { localEventDetails, loading } = useLocalEventDetailData();
  const { localEventEditFlowEnabled } = useLocalEventEditFlowEnabled();
  const userId = useAuthUserId();
  if (!localEventDetails || loading || !localEventEditFlowEnabled) return null;
  const { id, ownerId, hasEnded } = localEventDetails;
  return ownerId && sameId(ownerId, userId) && !hasEnded ? (
    <EventPostFlowFab variant="edit" eventId={id} origin={NAME} />
  ) : null;
}

function Failure() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { error, notFound, refetch } = useLocalEventDetailData();
  return (
    <Box cx={styles.failure}>
      {notFound ? (
        <LocalEventDetailNotFoundContent />
      ) : (
        <ErrorState
          error={error}
          actions={[{ label: formatMessage(messages.retry), isRetry: true, onPress: refetch }]}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(10) },
  failure: { flex: 1, justifyContent: 'center' },
}));
