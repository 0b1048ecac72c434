import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import {
  ChatScreenElement,
  type ChatUserRole,
  LDChatAnalyticsController,
  SuggestMeetUpTab,
} from '@/analytics/LDChatAnalyticsController';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import {
  useGetMeetupStatusQuery,
  useMeetupItemQuery,
  useSuggestMeetupMutation,
} from '@/graphql/generated/meetup';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDSegmentedControl } from '@/kit/native/LDSegmentedControl';
import { CurrentLocation } from './CurrentLocation';
import { meetupMessages as messages } from './meetup.messages';
import { NoSpots } from './NoSpots';
import type { MeetupLocation } from './useDevicePlace';

interface LDMeetUpSpotProps {
  itemId: string;
  buyerId: string;
  /** Role of the person who suggests a spot. */
  role: ChatUserRole;
  currentLocation?: MeetupLocation;
  /** Content of the first tab until the phone's place is known. */
  noCurrentLocationElement: ReactElement;
  onSuccess: () => void;
  onError: (error: unknown) => void;
}

const { Button, InAppMessage } = AnalyticsElementType;
const { Show, Click } = AnalyticsActionType;
const { trackSuggestMeetUpUIEvent } = LDChatAnalyticsController;

/** Public places near the person and near the item, one of which can be suggested to the other side. */
export function LDMeetUpSpot({
  itemId,
  buyerId,
  role,
  currentLocation,
  noCurrentLocationElement,
  onSuccess,
  onError,
}: LDMeetUpSpotProps) {
  const { formatMessage } = useIntl();
  const status = useGetMeetupStatusQuery({ variables: { buyerId, itemId }, fetchPolicy: 'network-only' });
  const [suggest] = useSuggestMeetupMutation();

  useLogOnce(() => {
    for (const tab of Object.values(SuggestMeetUpTab)) {
      trackSuggestMeetUpUIEvent(ChatScreenElement.Send, Button, Show, role, tab);
    }
  }, role);

  const sending = useSingleAction(async (tab: SuggestMeetUpTab, spotId: string) => {
    trackSuggestMeetUpUIEvent(ChatScreenElement.Send, Button, Click, role, tab);
    try {
      const known = status.data?.getMeetupStatus ?? (await status.refetch()).data?.getMeetupStatus;
      await suggest({
        variables: {
          id: known?.id ?? '',
          spotId,
          status: known?.status ?? '',
          stateHash: known?.stateHash ?? '',
        },
      });
    } catch (error) {
      onError(error);
      // The other side may have been faster: the next press follows what they suggested.
      await status.refetch().catch(() => undefined);
      return;
    }
    trackSuggestMeetUpUIEvent(ChatScreenElement.MeetupMapSent, InAppMessage, Show, role);
    onSuccess();
  });

  const sendFrom = (tab: SuggestMeetUpTab) => ({
    onSend: (spotId: string) => sending.run(tab, spotId),
    meetupSuggestionLoading: sending.loading,
  });
  return (
    <LDSegmentedControl
      baseTestID="meetup-screen"
      tabs={[
        {
          key: 'current-location',
          title: formatMessage(messages.currentLocationTab),
          tabContent: currentLocation ? (
            <CurrentLocation location={currentLocation} {...sendFrom(SuggestMeetUpTab.CurrentLocation)} />
          ) : (
            noCurrentLocationElement
          ),
        },
        {
          key: 'item-location',
          title: formatMessage(messages.itemLocationTab),
          tabContent: <ItemLocation itemId={itemId} {...sendFrom(SuggestMeetUpTab.ItemLocation)} />,
        },
      ]}
    />
  );
}

interface ItemLocationProps {
  itemId: string;
  onSend: (spotId: string) => unknown;
  meetupSuggestionLoading: boolean;
}

/** Spots are asked for once the item's own place is known: any other one could lie in another city. */
function ItemLocation({ itemId, ...props }: ItemLocationProps) {
  const { data, error, refetch } = useMeetupItemQuery({ variables: { itemId: Number(itemId) } });
  if (error && !data) return <LDCommonErrorState error={error} buttonHandler={() => refetch()} />;
  if (!data) {
    return (
      <LDCenter>
        <LDActivityIndicator size="large" />
      </LDCenter>
    );
  }
  const { latitude, longitude } = data.listing?.locationDetails ?? {};
  if (!latitude || !longitude) return <NoSpots />;
  return (
    <CurrentLocation location={{ latitude: String(latitude), longitude: String(longitude) }} {...props} />
  );
}
