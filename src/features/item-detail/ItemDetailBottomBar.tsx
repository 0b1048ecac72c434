import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Notifications } from '@/kit/core/icons/Notifications';
import { Phone } from '@/kit/core/icons/Phone';
import { SkeletonBox } from '@/kit/core/Skeleton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemDetailMessages as messages } from './itemDetail.messages';
import type { NextStep } from './nextStep';

export interface ItemDetailBottomBarProps {
  /** Not known while the item loads. */
  nextStep?: NextStep;
  /** Members of the premium programme see it in its colour. */
  isPremium: boolean;
  onAsk: () => void;
  onCall: () => void;
  isCalling: boolean;
}

/** Stays within the thumb's reach while the page is read. */
export function ItemDetailBottomBar(props: ItemDetailBottomBarProps) {
  const styles = useStyles();
  return (
    <ScreenFooter gutter topBorder cx={styles.root}>
      <NextStepContent {...props} />
    </ScreenFooter>
  );
}

function NextStepContent({ nextStep, isPremium, onAsk, onCall, isCalling }: ItemDetailBottomBarProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  if (!nextStep) return <SkeletonBox height={48} borderRadius={24} />;
  if (nextStep === 'ask') {
    return (
      <Button size="large" variant={isPremium ? 'premiumPrimary' : 'primary'} onClick={onAsk}>
        {formatMessage(messages.ask)}
      </Button>
    );
  }
  if (nextStep === 'chat') {
    return (
      <Box cx={styles.row}>
        <Button
          size="large"
          variant={isPremium ? 'premiumSecondary' : 'secondary'}
          startIcon={Notifications}
          onClick={onAsk}
          cx={styles.chat}
        >
          {formatMessage(messages.chat)}
        </Button>
        <Button
          size="large"
          variant="primary"
          startIcon={Phone}
          loading={isCalling}
          onClick={onCall}
          cx={styles.call}
        >
          {formatMessage(messages.callForInfo)}
        </Button>
      </Box>
    );
  }
  return (
    <Text color="secondary" align="center" cx={styles.notice}>
      {formatMessage(messages[nextStep])}
    </Text>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default },
  row: { flexDirection: 'row', gap: spacing(1.5) },
  chat: { flexGrow: 1 },
  call: { flexGrow: 2.5 },
  notice: { minHeight: 48, paddingVertical: spacing(1.5) },
}));
