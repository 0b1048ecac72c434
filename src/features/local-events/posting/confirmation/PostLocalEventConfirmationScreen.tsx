import { useIntl } from 'react-intl';
import { useLocalEventManagementEnabled } from '@/domain/local-events/useLocalEventGates';
import { Screen } from '@/frame/Screen';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Export } from '@/kit/core/icons/Export';
import { ShareOutlined } from '@/kit/core/icons/ShareOutlined';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { OS } from '@/platform/device/os';
import { EVENT_IMAGE_ASPECT_RATIO } from '../../eventImage';
import { LocalEventFeedTileV2 } from '../../tile/LocalEventFeedTileV2';
import { useMyEventsNavigation } from '../../useMyEventsNavigation';
import { useShareLocalEvent } from '../../useShareLocalEvent';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { useEventToEdit } from '../LocalEventEditProvider';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { confirmationMessages as messages } from './confirmation.messages';

const shareIcon = { ios: Export, android: ShareOutlined }[OS];

/** Shows the posted event as others see it. Nothing leads back into the form from here. */
export function PostLocalEventConfirmationScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const isEditing = useEventToEdit() !== undefined;
  const { postedEvent } = useLocalEventPostFlow();
  const { localEventManagementEnabled } = useLocalEventManagementEnabled();
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  const { navigateToMyEvents } = useMyEventsNavigation();
  const { shareLocalEvent } = useShareLocalEvent();
  const log = (element: Element) => trackButtonClick(element, undefined, postedEvent?.id);
  const close = () => navigation.getParent()?.goBack();

  return (
    <Screen name={LocalEventPostingRoute.PostLocalEventConfirmation}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(isEditing ? messages.eventUpdated : messages.eventPosted)}
        rightAction={<CloseButton onClick={close} />}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ bounces: false }}>
        {postedEvent && (
          <Box cx={styles.card}>
            <LocalEventFeedTileV2
              tile={{ localEvent: postedEvent }}
              aspectRatioOverride={EVENT_IMAGE_ASPECT_RATIO}
              onClick={() => {
                log(Element.ViewDetails);
                // The flow is closed: left below the event's page, it would be resumed from there.
                close();
              }}
            />
          </Box>
        )}
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer}>
        {postedEvent && (
          <Button
            variant="primary"
            size="large"
            endIcon={shareIcon}
            onClick={() => {
              log(Element.Share);
              shareLocalEvent(postedEvent.id);
            }}
          >
            {formatMessage(messages.share)}
          </Button>
        )}
        {localEventManagementEnabled && (
          <Button
            variant="secondary"
            size="large"
            onClick={() => {
              log(Element.ManageListings);
              navigateToMyEvents();
            }}
          >
            {formatMessage(messages.manageListings)}
          </Button>
        )}
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing, shape, shadows }) => ({
  card: { marginVertical: spacing(1), borderRadius: shape.borderRadiusMedium, boxShadow: shadows[2] },
  footer: { gap: spacing(1) },
}));
