import { useIntl } from 'react-intl';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { footerMessages } from './footer.messages';

/** Stands in place of the field where nobody can answer any more, say about a removed item. */
export function ClosedFooter() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Text variant="secondaryBody2" color="secondary" align="center" cx={styles.root}>
      {formatMessage(footerMessages.closed)}
    </Text>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { padding: spacing(2), borderTopWidth: 1, borderColor: palette.divider },
}));
