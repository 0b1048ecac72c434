import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postServicePurchaseMessages as messages } from './review.messages';

/** Advantages of posting a service. */
export function ServicePostValueProps({ valueProps }: { valueProps: readonly string[] }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Text component="h2" variant="primaryBody1">
        {formatMessage(messages.beReadyForNewCustomers)}
      </Text>
      {valueProps.map((text) => (
        <Box key={text} cx={styles.row}>
          <CheckOutlined color="primary" />
          <Text cx={styles.text}>{text}</Text>
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  row: { flexDirection: 'row', gap: spacing(1) },
  text: { flex: 1 },
}));
