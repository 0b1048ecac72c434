import { useIntl } from 'react-intl';
import { EarlyAccessTimer } from '@/domain/early-access/EarlyAccessTimer';
import { usePremiumEarlyAccess } from '@/domain/early-access/usePremiumEarlyAccess';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Box, type BoxProps } from '@/kit/core/Box';
import { SkeletonBox } from '@/kit/core/Skeleton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AskButton } from './buttons/AskButton';
import { BuyNowButton } from './buttons/BuyNowButton';
import { ChatButton } from './buttons/ChatButton';
import { ClickToCallButton } from './buttons/ClickToCallButton';
import { MakeOfferButton } from './buttons/MakeOfferButton';
import { ManageOwnItemButton } from './buttons/ManageOwnItemButton';
import { useItemDetailData } from './ItemDetailDataContext';
import { itemDetailMessages as messages } from './itemDetail.messages';
import { useCanBuyNow } from './useCanBuyNow';
import { useNextStep } from './useNextStep';

/** Buttons for the next step, within the thumb's reach while the page is read. */
export function ItemDetailBottomBar({ onLayout }: Pick<BoxProps, 'onLayout'>) {
  const styles = useStyles();
  return (
    <ScreenFooter gutter topBorder cx={styles.root} onLayout={onLayout}>
      <EarlyAccess />
      <NextStepContent />
    </ScreenFooter>
  );
}

/** Tells members for how long nobody else sees the item. */
function EarlyAccess() {
  const { user } = useCurrentUser();
  const { listing, screenParams } = useItemDetailData();
  const nextStep = useNextStep();
  const canAct = nextStep === 'ask' || nextStep === 'offer' || nextStep === 'call';
  const isItForPremiumUsers = canAct && user?.account?.isPremium === true && !screenParams.isPromoted;
  const { showEarlyAccess, initialTime } = usePremiumEarlyAccess({
    isItForPremiumUsers,
    postDate: listing.postDate,
  });
  return isItForPremiumUsers && showEarlyAccess ? <EarlyAccessTimer initialTime={initialTime} /> : null;
}

function NextStepContent() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const nextStep = useNextStep();
  const canBuyNow = useCanBuyNow();
  if (!nextStep) return <SkeletonBox height={48} borderRadius={24} />;
  if (nextStep === 'own') return <ManageOwnItemButton />;
  if (nextStep === 'ask' && !canBuyNow) return <AskButton />;
  if (nextStep === 'ask' || nextStep === 'offer') {
    const isFull = nextStep === 'offer' && canBuyNow;
    return (
      <Box cx={styles.row}>
        <AskButton isSecondary cx={isFull ? styles.narrow : styles.half} />
        {nextStep === 'offer' && <MakeOfferButton cx={[styles.half, isFull && styles.tight]} />}
        {canBuyNow && <BuyNowButton cx={[styles.half, isFull && styles.tight]} />}
      </Box>
    );
  }
  if (nextStep === 'call') {
    return (
      <Box cx={styles.row}>
        <ChatButton cx={styles.chat} />
        <ClickToCallButton cx={styles.call} />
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
  half: { flex: 1 },
  /** Narrow buttons are as wide as their one word, in letters of any size. */
  narrow: { paddingHorizontal: spacing(2) },
  /** Tight padding lets three labels fit beside each other. */
  tight: { paddingHorizontal: spacing(1) },
  chat: { flexGrow: 1 },
  call: { flexGrow: 2.5 },
  notice: { minHeight: 48, paddingVertical: spacing(1.5) },
}));
