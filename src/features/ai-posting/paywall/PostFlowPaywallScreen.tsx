import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import {
  PhoenixPostFlowElementNames,
  PhoenixPostFlowParamsNames,
  PhoenixPostFlowScreenNames,
} from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { PaywallOptionsComponent } from '@/domain/purchase/PaywallOptionsComponent';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { paywallMessages } from '@/domain/purchase/paywall.messages';
import { toPaywallTiles } from '@/domain/purchase/paywallTiles';
import { isContactSalesSelected, isSubscription, optionKey } from '@/domain/purchase/purchaseOptions';
import { restoreMessages } from '@/domain/purchase/restore.messages';
import { useRestorePurchases } from '@/domain/purchase/useRestorePurchases';
import { useBackWithinSheet } from '@/frame/useBackWithinSheet';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Link } from '@/kit/core/Link';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { PhoenixFooterLegalText } from '../form/PhoenixFooterLegalText';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { usePostAndReport } from '../posting/usePostAndReport';
import { PhoenixPaywallHeader } from './PhoenixPaywallHeader';
import { postFlowPaywallMessages as messages } from './postFlowPaywall.messages';
import { useIsPostFeeDue } from './useIsPostFeeDue';

const screen_name = PhoenixPostFlowScreenNames.PostFlowPaywall;
const { PaywallOptions, PaywallOptionRadioButton, PaywallCTAButton } = PhoenixPostFlowElementNames;
const { PaywallPostAndSubscribe, PaywallPostOnly } = PhoenixPostFlowParamsNames;

/** Takes the fee of the post, and then posts. */
export function PostFlowPaywallScreen() {
  useScreenEvents(screen_name);
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const { item, bottomSheetIndex } = usePhoenixPostFlow();
  const fee = usePurchasePost();
  const postAndReport = usePostAndReport(screen_name);
  const restore = useRestorePurchases();
  const [showsAll, setShowsAll] = useState(false);
  useBackWithinSheet();
  useLogOnce(() => phoenixTrackers.trackPhoenixUIShowEvent(PaywallOptions, { screen_name }));

  const selected = fee.selectedPurchaseOption;
  const isPlan = isSubscription(selected);
  const all = fee.purchasePostData?.purchaseOptions ?? [];
  const preferred = fee.preferredOptions ?? [];
  const options = showsAll ? all : preferred;
  const buttonMessage = isPlan ? messages.subscribeButtonText : messages.singlePostButtonText;
  const buttonText = formatMessage(
    isContactSalesSelected(selected) ? paywallMessages.contact : buttonMessage,
  );
  const log = (element: typeof PaywallOptionRadioButton | typeof PaywallCTAButton, isForPlan: boolean) =>
    phoenixTrackers.trackPhoenixUIClickEvent(element, {
      screen_name,
      value: isForPlan ? PaywallPostAndSubscribe : PaywallPostOnly,
    });

  function choose(key: string) {
    const option = all.find((one) => optionKey(one) === key);
    log(PaywallOptionRadioButton, isSubscription(option));
    fee.selectPurchaseOption(option);
  }
  const { run: payAndPost, loading } = useSingleAction(async () => {
    log(PaywallCTAButton, isPlan);
    await postAndReport(item);
  });
  // A post that was paid for but refused is tried again from its form.
  const isSettled = !useIsPostFeeDue() && !loading;
  // The paywall closes when the sheet is low, as that shows the summary of the form.
  useCloseWhen(bottomSheetIndex === 0 || isSettled);

  return (
    <Box cx={styles.root}>
      <ScreenHeader gutter variant="secondary" leftAction={<BackButton onClick={goBack} />} />
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <PhoenixPaywallHeader />
        <PaywallOptionsComponent
          selectedPurchaseOption={selected}
          verticalPurchaseTileOptions={toPaywallTiles(options)}
          onSelectOption={choose}
          testId="PostFlowPaywallScreen"
        />
        <Box cx={styles.below}>
          <Text variant="tertiaryBody2" cx={styles.renewal}>
            {isPlan && formatMessage(messages.automaticRenewalText)}
          </Text>
          {all.length > preferred.length && (
            <Link onClick={() => setShowsAll(!showsAll)}>
              {formatMessage(showsAll ? messages.seeLessText : messages.seeMoreText)}
            </Link>
          )}
        </Box>
        <Link variant="tertiaryBody2" cx={{ textAlign: 'center' }} onClick={restore}>
          {formatMessage(restoreMessages.purchases)}
        </Link>
      </BottomSheetScrollView>
      <ScreenFooter gutter topBorder bottomInset cx={styles.footer}>
        <Button variant="primary" size="large" fullWidth loading={loading} onClick={payAndPost}>
          {buttonText}
        </Button>
        <PhoenixFooterLegalText buttonText={buttonText} />
      </ScreenFooter>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flex: 1 },
  content: { gap: spacing(2), paddingHorizontal: spacing(2), paddingBottom: spacing(2) },
  below: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  renewal: { flex: 1 },
  footer: { gap: spacing(1) },
}));
