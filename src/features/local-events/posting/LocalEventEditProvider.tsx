import { createContext, type PropsWithChildren, useContext } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { type MyLocalEventFragment, useLocalEventFormDataQuery } from '@/graphql/generated/events';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { Spinner } from '@/kit/core/Spinner';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { postingMessages as messages } from './posting.messages';

const LocalEventEditContext = createContext<MyLocalEventFragment | undefined>(undefined);

/** The event that is changed; nothing while a new one is posted. */
export const useEventToEdit = () => useContext(LocalEventEditContext);

interface LocalEventEditProviderProps extends PropsWithChildren {
  eventId?: string;
}

/** Lets nobody fill in the form before the event is there: sent without it, the form would post another one. */
export const LocalEventEditProvider = ({ eventId, children }: LocalEventEditProviderProps) =>
  eventId ? <EventLoader eventId={eventId}>{children}</EventLoader> : children;

function EventLoader({ eventId, children }: PropsWithChildren<{ eventId: string }>) {
  const { formatMessage } = useIntl();
  const { goBack } = useStackNavigation();
  const { data, error, refetch } = useLocalEventFormDataQuery({
    variables: { input: { eventId } },
    // Texts kept from an earlier time would be saved again.
    fetchPolicy: 'network-only',
  });
  const event = data?.localEventFormData?.event;
  if (event) return <LocalEventEditContext value={event}>{children}</LocalEventEditContext>;
  const retry = {
    label: formatMessage(messages.retry),
    isRetry: true,
    onPress: () => refetch().catch(() => undefined),
  };
  return (
    <Screen name={LocalEventPostingRoute.PostLocalEvent}>
      <ScreenHeader gutter variant="secondary" rightAction={<CloseButton onClick={goBack} />} />
      <ScreenContent cx={{ justifyContent: 'center' }}>
        {error ? <ErrorState error={error} actions={[retry]} /> : <Spinner size={36} />}
      </ScreenContent>
    </Screen>
  );
}
