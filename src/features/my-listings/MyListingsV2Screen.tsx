import { PostManagementHeader } from '@/domain/selling/post-management/PostManagementHeader';
import { withAuth } from '@/frame/withAuth';
import { withProvider } from '@/frame/withProvider';
import { MyListingsListEditButton } from './edit/MyListingsListEditButton';
import { useCanEditListings } from './edit/useCanEditListings';
import { SellerInsightsBanner } from './insights/SellerInsightsBanner';
import { MyListingsFrame, TEST_ID } from './MyListingsFrame';
import { MyListingsProvider } from './MyListingsProvider';
import { MyListingsToolbar } from './MyListingsToolbar';

/** The listings in the look that they share with events and services, which a pill leads to. */
export const MyListingsV2Screen = withAuth(withProvider(MyListings, MyListingsProvider));

function MyListings() {
  const canEdit = useCanEditListings();
  return (
    <MyListingsFrame
      header={
        <PostManagementHeader headerRightAction={canEdit && <MyListingsListEditButton />}>
          <SellerInsightsBanner />
          <MyListingsToolbar testId={TEST_ID} />
        </PostManagementHeader>
      }
    />
  );
}
