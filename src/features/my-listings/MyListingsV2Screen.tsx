import { PostManagementHeader } from '@/domain/selling/post-management/PostManagementHeader';
import { withAuth } from '@/frame/withAuth';
import { withProvider } from '@/frame/withProvider';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MyListingsListEditButton } from './edit/MyListingsListEditButton';
import { useCanEditListings } from './edit/useCanEditListings';
import { SellerInsightsBanner } from './insights/SellerInsightsBanner';
import { MyListingsFrame, TEST_ID } from './MyListingsFrame';
import { MyListingsProvider } from './MyListingsProvider';
import { MyListingsToolbar } from './MyListingsToolbar';
import { MyListingsPromotionBanner } from './promotion/MyListingsPromotionBanner';

/** The listings in the look that they share with events and services, which a pill leads to. */
export const MyListingsV2Screen = withAuth(withProvider(MyListings, MyListingsProvider));

function MyListings() {
  const styles = useStyles();
  const canEdit = useCanEditListings();
  return (
    <MyListingsFrame
      header={
        <PostManagementHeader headerRightAction={canEdit && <MyListingsListEditButton />}>
          <SellerInsightsBanner />
          <MyListingsPromotionBanner />
          <ScrollAwayElement sticky cx={styles.toolbar}>
            <MyListingsToolbar testId={TEST_ID} />
          </ScrollAwayElement>
        </PostManagementHeader>
      }
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ toolbar: { paddingTop: spacing(1) } }));
