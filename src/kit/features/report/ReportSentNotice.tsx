import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { useAnnouncement } from '@/kit/core/hooks/useAnnouncement';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { reportMessages as messages } from './report.messages';

/** Stands above everything else once the report has been sent. */
export function ReportSentNotice() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const title = formatMessage(messages.successTitle);
  useAnnouncement(title);
  return (
    <Box cx={styles.root}>
      <Text component="h3" variant="primaryBody1">
        {title}
      </Text>
      <Text variant="secondaryBody2">{formatMessage(messages.successText)}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { gap: spacing(0.5), padding: spacing(2), backgroundColor: palette.common.rorazodOruraHighlight },
}));
