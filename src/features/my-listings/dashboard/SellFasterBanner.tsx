import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { ItemDashboardElementName as Element } from '@/analytics/selling/sellingNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { sellFasterMessages } from '@/domain/selling/sellFaster.messages';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Collapse } from '@/kit/core/content/Collapse';
import { Divider } from '@/kit/core/Divider';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Promote } from '@/kit/core/icons/Promote';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDAnimationType } from '@/kit/native/animation';
import { dashboardMessages as messages } from './dashboard.messages';

type Track = (element: Element, type?: AnalyticsElementType) => void;

interface SellFasterBannerProps {
  trackShowEvent: Track;
  trackClickEvent: Track;
  goToSellFaster: () => void;
}

const TEST_ID = 'item-dashboard-screen.sell-faster';

/** Banner that comes a moment after the page and, once closed, stays away while the page is open. */
export function SellFasterBanner({ trackShowEvent, trackClickEvent, goToSellFaster }: SellFasterBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  useLogOnce(() => {
    trackShowEvent(Element.SellFasterBanner, AnalyticsElementType.Banner);
    trackShowEvent(Element.SellFasterInBanner);
    trackShowEvent(Element.Close);
  });

  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), LDAnimationType.Opens);
    return () => clearTimeout(timer);
  }, []);

  function close() {
    trackClickEvent(Element.Close);
    setOpen(false);
  }

  function press() {
    trackClickEvent(Element.SellFasterInBanner);
    goToSellFaster();
  }

  return (
    <Collapse in={isOpen}>
      <Divider />
      <Box cx={styles.row}>
        <Box cx={styles.texts}>
          <Text variant="secondaryBody1" testId={`${TEST_ID}.title`}>
            {formatMessage(messages.promoBannerTitle)}
          </Text>
          <Text variant="tertiaryBody2" testId={`${TEST_ID}.subtitle`}>
            {formatMessage(sellFasterMessages.twiceAsLikelyToSell)}
          </Text>
        </Box>
        <Button
          variant="primary"
          size="small"
          startIcon={Promote}
          onClick={press}
          testId={`${TEST_ID}-in-banner`}
        >
          {formatMessage(sellFasterMessages.sell2xFaster)}
        </Button>
        <IconButton
          aria-label={formatMessage(commonActions.close)}
          hitSlop={10}
          onClick={close}
          cx={styles.close}
        >
          <CloseOutlined cx={styles.closeIcon} />
        </IconButton>
      </Box>
      <Divider />
    </Collapse>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** With large letters the button stands below the texts. */
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: spacing(1),
    columnGap: spacing(2),
    padding: spacing(2),
  },
  texts: { flexGrow: 1, flexShrink: 1, gap: spacing(0.5) },
  close: { width: 24, height: 24 },
  closeIcon: { width: 12, height: 12 },
}));
