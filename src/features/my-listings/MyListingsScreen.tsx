import { useIntl } from 'react-intl';
import { postManagementMessages as messages } from '@/domain/selling/post-management/postManagement.messages';
import { withAuth } from '@/frame/withAuth';
import { withProvider } from '@/frame/withProvider';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MyListingsListEditButton } from './edit/MyListingsListEditButton';
import { useCanEditListings } from './edit/useCanEditListings';
import { SellerInsightsBanner } from './insights/SellerInsightsBanner';
import { MyListingsFrame, TEST_ID } from './MyListingsFrame';
import { MyListingsProvider } from './MyListingsProvider';
import { MyListingsToolbar } from './MyListingsToolbar';
import { MyListingsPromotionBanner } from './promotion/MyListingsPromotionBanner';

/** The listings, and above them how they did lately. */
export const MyListingsScreen = withAuth(
  withProvider(() => <MyListingsFrame header={<MyListingsHeader />} />, MyListingsProvider),
);

/** All but the last row of it leaves with the list. */
function MyListingsHeader() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const canEdit = useCanEditListings();
  return (
    <ScrollAwayContainer cx={styles.root}>
      <ScrollAwayElement>
        <SellerInsightsBanner />
        <MyListingsPromotionBanner />
        <ScreenHeader
          gutter
          title={formatMessage(messages.title)}
          rightAction={canEdit && <MyListingsListEditButton />}
          testId={`${TEST_ID}Header`}
        />
      </ScrollAwayElement>
      <ScrollAwayElement sticky cx={styles.toolbar}>
        <MyListingsToolbar testId={TEST_ID} />
      </ScrollAwayElement>
    </ScrollAwayContainer>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default },
  toolbar: { paddingBottom: spacing(1) },
}));
