import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { ContactType } from '@/graphql/generated/schema';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenProvider } from '@/kit/core/screen/ScreenContext';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Tab, TabList, TabPanel, TabPanels, Tabs } from '@/kit/core/tabs/Tabs';
import { MessagesRoute, StartChatRoute } from '@/navigation/routes/messages';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { StartChatList } from './StartChatList';
import { startChatLists as lists, startChatMessages as messages } from './startChat.messages';

const tabs = [
  {
    name: StartChatRoute.RecentUsersStartChat,
    label: lists.recent,
    type: ContactType.Recent,
    emptyTitle: lists.noRecent,
  },
  {
    name: StartChatRoute.FollowersUsersStartChat,
    label: lists.followers,
    type: ContactType.Follower,
    emptyTitle: lists.noFollowers,
  },
  {
    name: StartChatRoute.FollowingUsersStartChat,
    label: lists.following,
    type: ContactType.Following,
    emptyTitle: lists.noFollowing,
  },
];

const FOLLOWERS = 1;

/** A sheet in which people choose with whom to chat. Links can name the tab that is open first. */
export function StartChatScreen() {
  const { formatMessage } = useIntl();
  const { tab } = useRouteParams<{ tab: string }>();
  const named = tabs.findIndex(({ name }) => name === tab);
  const sheet = useRef<BottomSheetHandle>(null);
  const closeScreen = useCloseScreen();

  return (
    <BottomSheetModal
      ref={sheet}
      name={MessagesRoute.StartChat}
      portal={false}
      disableWrapper
      ScreenHeaderProps={{
        title: formatMessage(messages.title),
        rightAction: <CloseButton onClick={() => sheet.current?.close()} />,
      }}
      BottomSheetProps={{
        snapPoints: ['80%'],
        // Its lists scroll by themselves.
        enableContentPanningGesture: false,
        onClose: () => closeScreen(),
      }}
    >
      <Tabs defaultIndex={named < 0 ? FOLLOWERS : named} cx={{ flex: 1 }}>
        <TabList>
          {tabs.map(({ name, label }) => (
            <Tab key={name} label={formatMessage(label)} />
          ))}
        </TabList>
        <TabPanels cx={{ flex: 1 }}>
          {tabs.map(({ label, ...list }) => (
            <TabPanel key={list.name} aria-label={formatMessage(label)} cx={{ flex: 1 }}>
              <ScreenProvider name={list.name}>
                <StartChatList {...list} closeScreen={closeScreen} />
              </ScreenProvider>
            </TabPanel>
          ))}
        </TabPanels>
      </Tabs>
    </BottomSheetModal>
  );
}
