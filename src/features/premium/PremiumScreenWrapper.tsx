import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PromotedProductsScreenNames } from '@/analytics/promotions/promotedProductsNames';
import { TestIds } from '@/domain/promotions/testIds';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { PremiumDiamondSparkle } from '@/kit/core/icons/PremiumDiamondSparkle';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';

const NAME = PromotedProductsScreenNames.PremiumLandingPage;
const TEST_ID = TestIds.PREMIUM_SUBSCRIPTION_SCREEN;

/** Frame of all premium pages. */
export function PremiumScreenWrapper({ children }: { children: ReactNode }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  useScreenEvents(NAME);
  return (
    <Screen name={NAME} testId={TEST_ID}>
      <ScreenHeader
        gutter
        align="center"
        title={<PremiumDiamondSparkle cx={styles.diamond} />}
        rightAction={
          <BackButton
            align="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={() => LDNavigation.goBack()}
            testId={`${TEST_ID}CloseButton`}
          />
        }
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        {children}
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  diamond: { width: spacing(5), height: spacing(6) },
  content: { flexGrow: 1, gap: spacing(2), paddingVertical: spacing(2) },
}));
