import { useIntl } from 'react-intl';
import { postManagementMessages as messages } from '@/domain/selling/post-management/postManagement.messages';
import { withAuth } from '@/frame/withAuth';
import { withProvider } from '@/frame/withProvider';
import { Divider } from '@/kit/core/Divider';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useMyListingsData } from './data/MyListingsDataContext';
import { MyListingsListEditButton } from './edit/MyListingsListEditButton';
import { useCanEditListings } from './edit/useCanEditListings';
import { SellerInsightsBanner } from './insights/SellerInsightsBanner';
import { MyListingsFrame, TEST_ID } from './MyListingsFrame';
import { MyListingsProvider } from './MyListingsProvider';
import { MyListingsToolbar } from './MyListingsToolbar';
import { MyListingsBanner } from './promotion/MyListingsBanner';
import { useVantaroMyListingsBanner } from './promotion/useVantaroMyListingsBanner';

/** The listings, and above them how they did lately. */
export const MyListingsScreen = withAuth(
  withProvider(() => <MyListingsFrame header={<MyListingsHeader />} />, MyListingsProvider),
);

/** All but the last row of it leaves with the list. */
function MyListingsHeader() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const canEdit = useCanEditListings();
  const { listings } = useMyListingsData();
  const { showSellMoreSellFasterBanner, listingToPromote } = useVantaroMyListingsBanner({ listings });
  return (
    <ScrollAwayContainer cx={styles.root}>
      <ScrollAwayElement>
        <SellerInsightsBanner />
        {showSellMoreSellFasterBanner && listingToPromote ? (
          <MyListingsBanner listing={listingToPromote} variant="Vantaro" testId="MyListingsBanner" />
        ) : (
          <Divider cx={styles.divider} />
        )}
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
  divider: { height: spacing(1), backgroundColor: palette.common.quartz },
  toolbar: { paddingBottom: spacing(1) },
}));
