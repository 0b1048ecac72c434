import { useIntl } from 'react-intl';
import type { LocalEventDetailsFragment } from '@/graphql/generated/events';
import { Button } from '@/kit/core/Button';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { openLink } from '@/navigation/openLink';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { useLocalEventsAnalytics } from '../useLocalEventsAnalytics';
import { detailMessages as messages } from './detail.messages';

interface LocalEventsGetTicketsButtonProps {
  eventLink: string;
  eventDetails: LocalEventDetailsFragment;
  testId?: string;
}

export function LocalEventsGetTicketsButton({
  eventLink,
  eventDetails,
  testId = 'LocalEventsGetTicketsButton',
}: LocalEventsGetTicketsButtonProps) {
  const { formatMessage } = useIntl();
  const { logGetTicketsButtonClicked } = useLocalEventsAnalytics();

  function open() {
    logGetTicketsButtonClicked(LocalEventsRoute.LocalEventsDetails, eventDetails);
    openLink(eventLink);
  }

  return (
    <Button variant="primary" size="large" endIcon={OpenNewTabOutlined} onClick={open} testId={testId}>
      {formatMessage(messages.getTickets)}
    </Button>
  );
}
