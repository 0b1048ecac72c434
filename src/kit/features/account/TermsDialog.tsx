import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { LDDateFormatter, MON_DATE_YEAR_FORMAT } from '@/config/format/LDDateFormatter';
import { Button } from '@/kit/core/Button';
import { Accordion } from '@/kit/core/content/Accordion';
import { HTMLContent } from '@/kit/core/content/HTMLContent';
import { Divider } from '@/kit/core/Divider';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogTitle } from '@/kit/core/dialog/DialogTitle';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { TermsOfService } from '@/kit/core/icons/TermsOfService';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { termsDialogMessages as messages } from './termsDialog.messages';

export interface TermsDialogProps {
  open: boolean;
  /** Date since which the terms hold. */
  date: Date;
  /** Text of the terms, as HTML. */
  terms: string;
  onAccept: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'terms-dialog-title';

/** Shows new terms, and goes only once they are accepted. */
export function TermsDialog({ open, date, terms, onAccept, testId, ref }: TermsDialogProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Dialog
      ref={ref}
      variant="drawer"
      fullScreen={useIsMobile()}
      disableBackdropClick
      disableEscapeKeyDown
      open={open}
      aria-labelledby={TITLE_ID}
      testId={testId}
    >
      <DialogTitle id={TITLE_ID} icon={<TermsOfService cx={styles.icon} />} cx={styles.title}>
        {formatMessage(messages.title)}
      </DialogTitle>
      <DialogContent scrollable>
        <Text variant="secondaryBody2" color="secondary">
          {LDDateFormatter.format(date, MON_DATE_YEAR_FORMAT)}
        </Text>
        <Text>{formatMessage(messages.description)}</Text>
        <Divider />
        <Accordion title={formatMessage(messages.terms)}>
          <HTMLContent content={terms} variant="secondaryBody2" />
        </Accordion>
        <Divider />
      </DialogContent>
      <DialogActions>
        <Button
          variant="primary"
          size="large"
          fullWidth
          accessibilityHint={formatMessage(messages.explanationForScreenReaders)}
          onClick={onAccept}
        >
          {formatMessage(commonActions.accept)}
        </Button>
      </DialogActions>
      <Text aria-hidden variant="tertiaryBody2" color="secondary" align="center" cx={styles.explanation}>
        {formatMessage(messages.explanation)}
      </Text>
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: { flexDirection: 'column', padding: spacing(3, 2, 1) },
  icon: { width: 96, height: 96 },
  explanation: { padding: spacing(0, 2, 2) },
}));
