import { useRoute } from '@react-navigation/native';
import { PostManagementHeader } from '@/domain/selling/post-management/PostManagementHeader';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withAuth } from '@/frame/withAuth';
import { withProvider } from '@/frame/withProvider';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { useMyListingsData } from './data/MyListingsDataContext';
import { useMyListingsFilterDeepLinking } from './data/useMyListingsFilterDeepLinking';
import { MyListingsEditActions } from './edit/MyListingsEditActions';
import { useMyListingsEdit } from './edit/MyListingsEditProvider';
import { MyListingsListEditButton } from './edit/MyListingsListEditButton';
import { MyListingsList } from './list/MyListingsList';
import { MyListingsFilters } from './MyListingsFilters';
import { MyListingsPostButton } from './MyListingsPostButton';
import { MyListingsProvider } from './MyListingsProvider';

const TEST_ID = 'MyListingsScreen';

/** The tab in which sellers keep their listings in order. */
export const MyListingsV2Screen = withAuth(withProvider(MyListings, MyListingsProvider));

function MyListings() {
  const { name, params } = useRoute();
  useMyListingsFilterDeepLinking(params);
  useScreenEvents(name);
  useToggleBottomTabBar();
  const { listings, isArchived, loading, refreshing, hasNextPage, error, onRefresh, onEndReached } =
    useMyListingsData();
  const { isEditing } = useMyListingsEdit();

  return (
    <Screen
      name={name}
      edges={['top', 'left', 'right']}
      disableKeyboardAvoidance
      KeyboardAvoidingViewProps={{ style: { overflow: 'hidden' } }}
      testId={TEST_ID}
    >
      <PostManagementHeader
        headerRightAction={(listings.length > 0 || isEditing) && <MyListingsListEditButton />}
      >
        {isEditing ? (
          <MyListingsEditActions listings={listings} isArchived={isArchived} />
        ) : (
          <MyListingsFilters testId={`${TEST_ID}.MyListingsFilters`} />
        )}
      </PostManagementHeader>
      <ScreenContent testId={`${TEST_ID}Content`}>
        <MyListingsList
          listings={listings}
          isArchived={isArchived}
          loading={loading}
          refreshing={refreshing}
          hasNextPage={hasNextPage}
          error={error}
          onRefresh={onRefresh}
          onEndReached={onEndReached}
        />
        <MyListingsPostButton testId={`${TEST_ID}.post`} />
      </ScreenContent>
    </Screen>
  );
}
