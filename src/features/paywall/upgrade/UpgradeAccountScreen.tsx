import { useIntl } from 'react-intl';
import { PostFlowElement, PostFlowScreenName } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { CarOutlined } from '@/kit/core/icons/CarOutlined';
import { StoreFrontOutlined } from '@/kit/core/icons/StoreFrontOutlined';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { CheckList } from './CheckList';
import { joinPage } from './joinPage';
import { businessPoints, upgradeMessages as messages, motorsPoints } from './upgrade.messages';

interface UpgradeAccountParams {
  /** Cars are sold by dealers, all else by businesses. */
  isMotors: boolean;
  /** Address to open in place of the usual page. */
  url: string;
  testId: string;
}

const NAME = 'UpgradeAccountScreen';

/** Invites sellers of many things to another kind of account. */
export function UpgradeAccountScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { isMotors = false, url, testId } = useRouteParams<UpgradeAccountParams>();
  const closeScreen = useCloseScreen();
  const { navigateToWebView } = useWebViewNavigation();
  const { trackPurchasePostButton } = usePurchasePostAnalytics({
    screenName: PostFlowScreenName.EditItem4_FinishPPPSubsUpsellLearnMore,
  });
  useScreenEvents(NAME);

  const Icon = isMotors ? CarOutlined : StoreFrontOutlined;
  const points = (isMotors ? motorsPoints : businessPoints).map(({ title, description }) => ({
    title: formatMessage(title),
    description: formatMessage(description),
  }));
  const learnMore = () => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.LearnMoreUpsell);
    LDNavigation.goBack(() => navigateToWebView({ url: url ?? joinPage(isMotors) }));
  };
  return (
    <BottomSheetModal name={NAME} portal={false} BottomSheetProps={{ onClose: () => closeScreen() }}>
      <Box cx={styles.root}>
        <Box cx={styles.header} testId={testId && `${testId}UpgradeAccountHeader`}>
          <Icon fontSize="large" color="primary" />
          <Text component="h1" variant="h4">
            {formatMessage(isMotors ? messages.titleMotors : messages.title)}
          </Text>
          <Text variant="secondaryBody2" align="center">
            {formatMessage(messages.plans)} {isMotors && formatMessage(messages.dealership)}
          </Text>
          {!isMotors && <Text variant="secondaryBody2">{formatMessage(messages.reach)}</Text>}
        </Box>
        <CheckList messagesList={points} testId={testId && `${testId}UpgradeAccountList`} />
        <Button
          variant="primary"
          fullWidth
          onClick={learnMore}
          testId={testId && `${testId}UpgradeAccountCTA`}
        >
          {formatMessage(messages.cta)}
        </Button>
      </Box>
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(3), paddingBottom: spacing(2) },
  header: { alignItems: 'center', gap: spacing(1) },
}));
