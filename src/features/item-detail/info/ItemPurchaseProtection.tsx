import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ShieldPurchaseProtection } from '@/kit/core/icons/ShieldPurchaseProtection';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemPurchaseProtectionMessages as messages } from './itemPurchaseProtection.messages';

export interface ItemPurchaseProtectionProps {
  onLearnMore: () => void;
  testId?: string;
}

/** Explains purchase protection, which takes the worry out of buying from afar. */
export function ItemPurchaseProtection({ onLearnMore, testId }: ItemPurchaseProtectionProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root} testId={testId}>
      <ShieldPurchaseProtection cx={styles.shield} />
      <Box cx={styles.text}>
        <Text variant="primaryBody1" component="h2">
          {formatMessage(messages.title)}
        </Text>
        <Text variant="secondaryBody2">
          {formatMessage(messages.message)}{' '}
          <Link
            variant="secondaryBody2"
            aria-label={formatMessage(messages.learnMoreLabel)}
            onClick={onLearnMore}
          >
            {formatMessage(messages.learnMore)}
          </Link>
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  shield: { width: 48, height: 48 },
  text: { flex: 1, gap: spacing(0.5) },
}));
