import { PublicProfileScreenName } from '@/analytics/account/profileEvents';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { InventoryDataProvider } from './InventoryDataProvider';
import { InventorySearchBox } from './InventorySearchBox';
import { PublicProfileInventoryContent } from './PublicProfileInventoryContent';

const { PublicProfileAutosDealerInventoryScreen: OfDealers, PublicProfileBusinessInventoryScreen: OfShops } =
  PublicProfileScreenName;

/** All that a car dealer or another business sells. */
export function PublicProfileAutosDealerInventoryScreen() {
  const styles = useStyles();
  const params = useScreenParams(LDNavigableRoute.PublicProfileAutosDealerInventory, 'userId');
  const screenName = params?.isBusinessAccount ? OfShops : OfDealers;
  useScreenEvents(screenName);
  return (
    <Screen name={screenName} edges={['top', 'left', 'right']}>
      <TitledHeader title={params?.title ?? ''} />
      {params && (
        <InventoryDataProvider businessUserId={params.userId}>
          <Box cx={styles.search}>
            <InventorySearchBox />
          </Box>
          <ScreenContent>
            <PublicProfileInventoryContent
              screenName={screenName}
              isSubPrimeDealer={params.isSubPrimeDealer === true}
            />
          </ScreenContent>
        </InventoryDataProvider>
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ search: { padding: spacing(2) } }));
