import { PublicProfileScreenName } from '@/analytics/account/profileEvents';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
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
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={params?.title ?? ''}
        leftAction={<BackButton onClick={() => LDNavigation.goBack()} />}
      />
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
