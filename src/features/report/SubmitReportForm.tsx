import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { BlockUserSwitch } from '@/kit/features/report/BlockUserSwitch';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { ReportReason } from '@/navigation/routes/people';
import { blockSwitchMessage, reportMessages as messages } from './report.messages';

interface SubmitReportFormProps {
  /** Chosen reasons, each more precise than the one before. */
  reasons: readonly ReportReason[];
  requireNote: boolean;
  /** Offers to block the person as well. */
  blockEnabled: boolean;
}

export function SubmitReportForm({ reasons, requireNote, blockEnabled }: SubmitReportFormProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Form cx={styles.root}>
      <Text component="h2" variant="h4">
        {formatMessage(messages.reportingReasons)}
      </Text>
      <Box>
        {reasons.map(({ id, name }) => (
          <Text key={id}>{`• ${name}`}</Text>
        ))}
      </Box>
      <TextField
        name="note"
        label={formatMessage(requireNote ? messages.note : messages.optionalNote)}
        InputProps={{ multiline: true, rows: 4 }}
      />
      {blockEnabled && <Blocking />}
      <Box cx={styles.space} />
      <SubmitButton fullWidth>{formatMessage(messages.submit)}</SubmitButton>
    </Form>
  );
}

function Blocking() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  return (
    <Box cx={styles.block}>
      <BlockUserSwitch
        title={formatMessage(messages.blockUser)}
        description={formatMessage(messages.blockUserText)}
        getLabel={(enabledType) => formatMessage(blockSwitchMessage, { enabledType })}
      />
      <Button
        variant="flat"
        size="small"
        cx={styles.learnMore}
        onClick={() => navigateToHelpArticle(HelpArticleId.ReportUserItem)}
      >
        {formatMessage(messages.learnMore)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  block: { gap: spacing(0.5) },
  learnMore: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  space: { flexGrow: 1 },
}));
