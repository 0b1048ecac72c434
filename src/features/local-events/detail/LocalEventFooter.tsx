import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { SkeletonBox, SkeletonContainer } from '@/kit/core/Skeleton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalEventsAddToCalendarButton } from './calendar/LocalEventsAddToCalendarButton';
import { detailMessages as messages, thirdPartyWebsite } from './detail.messages';
import { useLocalEventDetailData } from './LocalEventDetailContext';
import { LocalEventsGetTicketsButton } from './LocalEventsGetTicketsButton';

/** Price of the event, and the buttons for it. */
export function LocalEventFooter({ testId = 'LocalEventFooter' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { localEventDetails, loading } = useLocalEventDetailData();
  if (!loading && !localEventDetails) return null;
  return (
    <ScreenFooter topBorder gutter testId={testId}>
      {loading || !localEventDetails ? (
        <SkeletonContainer direction="row" gap={16} cx={styles.loader} testId="LocalEventFooterLoader">
          <SkeletonBox width={110} height={40} borderRadius={8} />
          <SkeletonBox width={215} height={48} borderRadius={360} />
        </SkeletonContainer>
      ) : (
        <>
          <Box cx={styles.row}>
            <Text variant="h4">{localEventDetails.price}</Text>
            <Box cx={styles.action}>
              {localEventDetails.ticketLink ? (
                <LocalEventsGetTicketsButton
                  eventLink={localEventDetails.ticketLink}
                  eventDetails={localEventDetails}
                />
              ) : (
                <LocalEventsAddToCalendarButton
                  eventDetails={localEventDetails}
                  screenName={LocalEventsRoute.LocalEventsDetails}
                />
              )}
            </Box>
          </Box>
          {localEventDetails.ticketLink ? (
            <Text variant="tertiaryBody2" color="secondary" align="center">
              {formatMessage(thirdPartyWebsite, { buttonCopy: formatMessage(messages.getTickets) })}
            </Text>
          ) : null}
        </>
      )}
    </ScreenFooter>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), marginBottom: spacing(0.5) },
  action: { flex: 1 },
  loader: { alignItems: 'center', justifyContent: 'center' },
}));
