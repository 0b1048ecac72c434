import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { Notifications } from '@/kit/core/icons/Notifications';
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

function NextStepContent({ nextStep, isPremium, onAsk }: ItemDetailBottomBarProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  if (!nextStep) return <SkeletonBox height={48} borderRadius={24} />;
  if (nextStep !== 'ask' && nextStep !== 'chat') {
    return (
      <Text color="secondary" align="center" cx={styles.notice}>
        {formatMessage(messages[nextStep])}
      </Text>
    );
  }
  return (
    <Button
      size="large"
      variant={isPremium ? 'premiumPrimary' : 'primary'}
      startIcon={nextStep === 'chat' ? Notifications : undefined}
      onClick={onAsk}
    >
      {formatMessage(messages[nextStep])}
    </Button>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default },
  notice: { minHeight: 48, paddingVertical: spacing(1.5) },
}));
