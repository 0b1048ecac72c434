import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogNavigationActionIcon } from '@/kit/core/dialog/DialogNavigationAction';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ChevronLeftOutlinedLeft } from '@/kit/core/icons/ChevronLeftOutlinedLeft';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { resendCodeMessages as messages } from './inlineChallenge.messages';
import { MfaType } from './MfaType';

interface ResendCodeDialogProps {
  open: boolean;
  variant: MfaType;
  onClose: () => void;
  onResendCode: (request: { variant: MfaType }) => Promise<unknown>;
  onNoAccess: () => unknown;
  onHelp: () => void;
  testId?: string;
}

const CLOSE = 'Close Dialog';

/** What to do when no code arrives. Each way closes the dialog once it is done. */
export function ResendCodeDialog({
  open,
  variant,
  onClose,
  onResendCode,
  onNoAccess,
  onHelp,
  testId,
}: ResendCodeDialogProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { run: choose } = useSingleAction(async (act: () => unknown) => {
    await act();
    onClose();
  });
  const isPhone = variant === MfaType.Phone;
  const description = formatMessage(messages.description);
  const ways = [
    ['ResendButton', messages.resendButton, () => onResendCode({ variant })],
    [
      'NoAccessVerifyButton',
      isPhone ? messages.noAccessPhoneButton : messages.noAccessEmailButton,
      onNoAccess,
    ],
    ['HelpButton', messages.helpButton, onHelp],
  ] as const;
  return (
    <Dialog open={open} onClose={onClose} aria-label={description} testId={testId}>
      <Box cx={styles.head}>
        <DialogNavigationActionIcon placement="left" aria-label={CLOSE} onClick={onClose}>
          <ChevronLeftOutlinedLeft />
        </DialogNavigationActionIcon>
        <DialogNavigationActionIcon placement="right" aria-label={CLOSE} onClick={onClose}>
          <CloseOutlinedRight />
        </DialogNavigationActionIcon>
      </Box>
      <DialogContent scrollable>
        <Text align="center">{description}</Text>
      </DialogContent>
      <DialogActions disableSpacing cx={styles.ways}>
        {ways.map(([name, label, act]) => (
          <Button
            key={name}
            fullWidth
            variant="flat"
            onClick={() => choose(act)}
            testId={testId && testId + name}
          >
            {formatMessage(label)}
          </Button>
        ))}
      </DialogActions>
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  head: { flexDirection: 'row', paddingHorizontal: spacing(2) },
  ways: { flexDirection: 'column' },
}));
