import type { LocationItem } from '@/data/transforms/chatRows';
import { OpenURL } from '@/navigation/OpenURL';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { MeetUpMessage } from '../messages/MeetUpMessage';

/** A proposed place, which opens in the phone's own map. */
export function DiscussionMeetupMessage({ item }: { item: LocationItem }) {
  const { logClickTapViewMap } = useChatAnalytics();
  const { location, header, formattedLocation } = item;
  return (
    <MeetUpMessage
      {...item}
      onViewMap={() => {
        logClickTapViewMap();
        OpenURL.openLocationInMaps(location.lat, location.lng, header, formattedLocation);
      }}
    />
  );
}
