import { type MessageDescriptor, useIntl } from 'react-intl';
import { P2PChatElementName, useP2pChat } from '@/domain/chat/useP2pChat';
import { ProfileListRow } from '@/domain/people/ProfileListRow';
import { useScreenEvents } from '@/frame/useScreenEvents';
import type { ContactType } from '@/graphql/generated/schema';
import { EmptyState } from '@/kit/core/EmptyState';
import { FastList } from '@/kit/core/list/FastList';
import { Spinner } from '@/kit/core/Spinner';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { useSuggestedChatContacts } from './useSuggestedChatContacts';

export interface StartChatListProps {
  /** Name of the list in analytics. */
  name: string;
  type: ContactType;
  emptyTitle: MessageDescriptor;
  closeScreen: (onClosed: () => void) => void;
}

/** One of the lists in which people find whom to chat with. */
export function StartChatList({ name, type, emptyTitle, closeScreen }: StartChatListProps) {
  const { formatMessage } = useIntl();
  const { people, error, isEndOfListReached, fetchMore, refresh, isRefreshing } =
    useSuggestedChatContacts(type);
  const { navigateToP2pChat } = useP2pChat();
  useScreenEvents(name);

  const openChat = (otherUserId: string) =>
    closeScreen(() => navigateToP2pChat({ otherUserId, elementName: P2PChatElementName.AccountRow }));

  return (
    <WhenLoaded
      data={people}
      error={error}
      onRetry={refresh}
      loadingState={<Spinner cx={{ alignSelf: 'center', margin: 32 }} />}
    >
      {(found) =>
        found.length === 0 ? (
          <EmptyState title={formatMessage(emptyTitle)} />
        ) : (
          <FastList
            data={found}
            keyExtractor={({ userId }) => String(userId)}
            renderItem={({ item: { userId, name: personName, publicLocationName, avatars } }) => (
              <ProfileListRow
                name={personName ?? ''}
                location={publicLocationName}
                avatarSrc={avatars?.squareImage}
                onClick={() => openChat(String(userId))}
                testId="StartChatScreen.StartRow"
              />
            )}
            contentContainerStyle={{ paddingHorizontal: 16 }}
            hasMoreItems={!isEndOfListReached}
            onEndReached={fetchMore}
            refreshing={isRefreshing}
            onRefresh={refresh}
          />
        )
      }
    </WhenLoaded>
  );
}
