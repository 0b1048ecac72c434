import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import type { SystemCTA, SystemItem } from '@/data/transforms/chatRows';
import type { SystemMessageVariant } from '@/data/transforms/transformSystemMessageVariant';
import { Box, type BoxProps } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { ActiveLead } from '@/kit/core/icons/ActiveLead';
import { AutoExpiredRefundExpired } from '@/kit/core/icons/AutoExpiredRefundExpired';
import { BuyNowCheck } from '@/kit/core/icons/BuyNowCheck';
import { CarBuyerProfileSystemMessage } from '@/kit/core/icons/CarBuyerProfileSystemMessage';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { DeniedFailureCanceledOffer } from '@/kit/core/icons/DeniedFailureCanceledOffer';
import { LindoraReview } from '@/kit/core/icons/LindoraReview';
import { SafetyTip } from '@/kit/core/icons/SafetyTip';
import { ShippingRefundMoney } from '@/kit/core/icons/ShippingRefundMoney';
import { SuccessCheckAccepted } from '@/kit/core/icons/SuccessCheckAccepted';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MessageDate } from './MessageDate';

type Picture = SystemMessageVariant | 'buy-now-check' | 'auto-expired-refund-expired';

export interface SystemMessageProps
  extends Pick<BoxProps, 'cx' | 'testId'>,
    Omit<SystemItem, 'variant' | 'date' | 'id'> {
  /** False for a notice without a picture. */
  variant?: Picture | false;
  date?: Date;
  ref?: Ref<ViewInstance>;
}

const icons: Record<Picture, SvgIconComponent> = {
  'success-check-accepted': SuccessCheckAccepted,
  'buy-now-check': BuyNowCheck,
  'denied-failure-canceled-offer': DeniedFailureCanceledOffer,
  'auto-expired-refund-expired': AutoExpiredRefundExpired,
  'shipping-refund-money': ShippingRefundMoney,
  'lindora-review': LindoraReview,
  'car-buyer-profile': CarBuyerProfileSystemMessage,
  'active-lead': ActiveLead,
  'safety-tip': SafetyTip,
};

/** What the marketplace itself says in a conversation. */
export function SystemMessage({
  variant = 'lindora-review',
  header,
  body,
  date,
  primaryCTA,
  secondaryCTA,
  testId = 'SystemMessage',
  cx,
  ref,
}: SystemMessageProps) {
  const styles = useStyles();
  const Icon = variant && icons[variant];
  const button = (name: string, action: SystemCTA | undefined, isAlone: boolean) =>
    action && (
      <Button
        variant={isAlone ? 'secondary' : 'flat'}
        testId={`${testId}-${name}-CTA`}
        cx={styles.button}
        onClick={action.onClick}
      >
        {action.text}
      </Button>
    );
  return (
    <Box ref={ref} testId={testId} cx={[styles.root, cx]}>
      {date && <MessageDate date={date} />}
      <Box cx={styles.card}>
        <Box cx={styles.header}>
          {Icon && <Icon cx={styles.icon} />}
          <Text variant="primaryBody1" testId={`${testId}.Header`} cx={styles.title}>
            {header}
          </Text>
        </Box>
        <Divider />
        <Text variant="secondaryBody2" testId={`${testId}.Body`}>
          {body}
        </Text>
        {(primaryCTA || secondaryCTA) && (
          <Box cx={styles.actions}>
            {button('Primary', primaryCTA, !secondaryCTA)}
            {button('Secondary', secondaryCTA, false)}
          </Box>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { paddingBottom: spacing(2), gap: spacing(0.5) },
  card: {
    gap: spacing(1.5),
    padding: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadiusMedium,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  icon: { width: 32, height: 32 },
  title: { flexShrink: 1 },
  actions: { flexDirection: 'row', gap: spacing(1) },
  button: { flexGrow: 1, flexBasis: 0 },
}));
