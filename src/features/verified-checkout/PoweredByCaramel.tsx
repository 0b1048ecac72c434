import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '@/kit/core/Box';
import { CaramelLogo } from '@/kit/core/icons/CaramelLogo';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { badgeMessages } from './verifiedCheckout.messages';

/** Names the partner that runs the checkout. */
export function PoweredByCaramel({ cx, ...props }: Omit<BoxProps, 'children'>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box {...props} cx={[styles.root, cx]}>
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(badgeMessages.poweredBy)}
      </Text>
      <CaramelLogo titleAccess="Caramel" cx={styles.logo} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing(1) },
  logo: { width: 62, height: 22, marginLeft: spacing(0.5) },
}));
