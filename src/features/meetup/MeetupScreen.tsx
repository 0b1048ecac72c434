import { useIntl } from 'react-intl';
import {
  ChatScreenElement,
  ChatScreenName,
  ChatUserRole,
  LDChatAnalyticsController,
} from '@/analytics/LDChatAnalyticsController';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { usePresentError } from '@/frame/usePresentError';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { MessagesRoute } from '@/navigation/routes/messages';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { LDMeetUpSpot } from './LDMeetUpSpot';
import { meetupMessages as messages } from './meetup.messages';
import { NoCurrentLocationElement } from './NoCurrentLocationElement';
import { useDevicePlace } from './useDevicePlace';

const NAME = ChatScreenName.SuggestMeetUp;

/** Screen on which the buyer or the seller of an item proposes a public place to meet. */
export function MeetupScreen() {
  const { formatMessage } = useIntl();
  const params = useScreenParams(MessagesRoute.SuggestMeetup, 'itemId', 'buyerId');
  const { user } = useCurrentUser();
  const closeScreen = useCloseScreen();
  const { currentLocation, ...missing } = useDevicePlace();
  const presentError = usePresentError();
  if (!params) return null;

  const { itemId, buyerId, refetch } = params;
  const role = String(user?.id) === buyerId ? ChatUserRole.Buyer : ChatUserRole.Seller;

  function cancel() {
    LDChatAnalyticsController.trackChatUIEvent(
      NAME,
      ChatScreenElement.Back,
      AnalyticsElementType.Button,
      AnalyticsActionType.Click,
      role,
    );
    LDNavigation.goBack();
  }

  return (
    <LDScreen screenName={NAME}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[{ ...getLDNavigationCancelButton(NAME), pressHandler: cancel }]}
        baseTestID="meetup-screen"
      />
      <LDMeetUpSpot
        itemId={itemId}
        buyerId={buyerId}
        role={role}
        currentLocation={currentLocation}
        noCurrentLocationElement={<NoCurrentLocationElement {...missing} />}
        onSuccess={() => closeScreen(() => refetch?.())}
        onError={(error) => presentError({ error })}
      />
    </LDScreen>
  );
}
