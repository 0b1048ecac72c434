import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ShippingTruck } from '@/kit/core/icons/ShippingTruck';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemDetailLabelMessages as messages } from './itemDetailLabel.messages';

export type ItemDetailLabelVariant = keyof typeof messages;

export interface ItemDetailLabelProps {
  variant: ItemDetailLabelVariant;
  cx?: Cx;
  testId?: string;
}

/** What a buyer should know before anything else, over the photo. */
export function ItemDetailLabel({ variant, cx, testId }: ItemDetailLabelProps) {
  const fills = useFills();
  const inks = useInks();
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box testId={testId} cx={[styles.root, fills[variant], cx]}>
      {variant === 'freeShipping' && <ShippingTruck cx={inks.freeShipping} />}
      <Text variant="primaryBody1" cx={inks[variant]}>
        {formatMessage(messages[variant])}
      </Text>
    </Box>
  );
}

const useFills = makeStyles(({ palette: { common } }) => ({
  freeShipping: { backgroundColor: `${common.glacialBlue}cc` },
  sold: { backgroundColor: common.basalt },
  shipped: { backgroundColor: common.basalt },
  unlisted: { backgroundColor: common.larchYellow },
}));

const useInks = makeStyles(({ palette: { common } }) => ({
  freeShipping: { color: common.alwaysLight },
  sold: { color: common.crystal },
  shipped: { color: common.crystal },
  unlisted: { color: common.alwaysDark },
}));

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing(0.5),
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.5),
    borderRadius: shape.borderRadiusPill,
  },
}));
