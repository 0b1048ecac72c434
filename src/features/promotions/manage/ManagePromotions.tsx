import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ChangedInStore } from '@/domain/promotions/ChangedInStore';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDSellFasterManageImage } from '@/kit/native/icons/LDSellFasterManageImage';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { managePromotionsMessages as messages } from './managePromotions.messages';

const { Click, Show } = AnalyticsActionType;
const { Back, WhatIsVantaro } = PromotionScreenElement;
const { logManageVantaroButtonEvent } = LDAnalyticsPromotions;

/** Page for subscribers to promotions. The platform's store changes and ends the subscription. */
export function ManagePromotions() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { ManagePromotionsHelp } = useSettingsWebViewLinks();
  useLogOnce(() => {
    logManageVantaroButtonEvent(Show, Back);
    logManageVantaroButtonEvent(Show, WhatIsVantaro);
  });
  const learnMore = () => {
    logManageVantaroButtonEvent(Click, WhatIsVantaro);
    LDCommonNavs.presentWebView(ManagePromotionsHelp, formatMessage(messages.helpTitle));
  };
  return (
    <LDScreen screenName="ManagePromotions" safeAreaMode="all">
      <LDNavigationBar
        title={formatMessage(messages.heading)}
        leftItems={[getLDNavigationBackButton(() => logManageVantaroButtonEvent(Click, Back))]}
        baseTestID="manage-promotions-screen"
      />
      <Box cx={styles.content}>
        <LDSVG localSVG={LDSellFasterManageImage} />
        <Text component="h2" variant="h4">
          {formatMessage(messages.title)}
        </Text>
        <ChangedInStore />
        <Button variant="flat" onClick={learnMore}>
          {formatMessage(messages.learn)}
        </Button>
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(3),
    marginHorizontal: spacing(2),
  },
}));
