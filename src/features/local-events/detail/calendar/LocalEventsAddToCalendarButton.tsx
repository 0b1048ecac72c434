import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { LocalEventDetailsFragment } from '@/graphql/generated/events';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { SaveToCalendarOutlined } from '@/kit/core/icons/SaveToCalendarOutlined';
import { logError } from '@/platform/debugLog';
import { useLocalEventsAnalytics } from '../../useLocalEventsAnalytics';
import { calendarMessages as messages } from './calendar.messages';
import { toCalendarEntry } from './toCalendarEntry';
import { useCalendarPermissions } from './useCalendarPermissions';

interface LocalEventsAddToCalendarButtonProps {
  eventDetails: LocalEventDetailsFragment;
  /** Name of the screen with the button, for analytics. */
  screenName: string;
  buttonVariant?: ButtonProps['variant'];
  testId?: string;
}

/** Opens the phone's own form for a calendar entry, filled in. */
export function LocalEventsAddToCalendarButton({
  eventDetails,
  screenName,
  buttonVariant = 'primary',
  testId = 'LocalEventsAddToCalendarButton',
}: LocalEventsAddToCalendarButtonProps) {
  const { formatMessage } = useIntl();
  const [isSaved, setIsSaved] = useState(false);
  const { logCalendarButtonClicked } = useLocalEventsAnalytics();
  const { handleCalendarPermissions } = useCalendarPermissions();

  const { run: save, loading } = useSingleAction(async () => {
    logCalendarButtonClicked(screenName, eventDetails);
    try {
      if (await handleCalendarPermissions(toCalendarEntry(eventDetails))) setIsSaved(true);
    } catch (error) {
      logError(error, 'Saving an event to the calendar');
    }
  });

  return (
    <Button
      variant={buttonVariant}
      size="large"
      endIcon={SaveToCalendarOutlined}
      loading={loading}
      onClick={save}
      testId={testId}
    >
      {formatMessage(isSaved ? messages.savedToCalendar : messages.addToCalendar)}
    </Button>
  );
}
