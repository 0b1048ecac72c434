import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { isNotFound } from '@/data/errors/isNotFound';
import { useLocalEventDetailsQuery } from '@/graphql/generated/events';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LocalEventDetailContext } from './LocalEventDetailContext';

/** Loads the event that its page was opened with, and again each time that the open page is returned to. */
export function LocalEventDetailProvider({ children }: PropsWithChildren) {
  const { id = '', salt } = useRouteParams<{ id: string; salt: string }>();
  const query = useLocalEventDetailsQuery({
    variables: { input: { localEventId: id } },
    fetchPolicy: 'cache-and-network',
  });
  const { data, loading, error } = query;
  const refetch = () => query.refetch().catch(() => undefined);

  const shownSalt = useRef(salt);
  const followSalt = useEffectEvent(() => {
    if (salt && salt !== shownSalt.current) refetch();
    shownSalt.current = salt;
  });
  useEffect(() => followSalt(), [salt]);

  const notFound = isNotFound(error);
  return (
    <LocalEventDetailContext
      value={{ localEventDetails: data?.localEventDetails ?? undefined, loading, error, notFound, refetch }}
    >
      {children}
    </LocalEventDetailContext>
  );
}
