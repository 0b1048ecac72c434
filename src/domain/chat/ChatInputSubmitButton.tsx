import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { ArrowUpLine } from '@/kit/core/icons/ArrowUpLine';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { chatInputMessages } from './chatInput.messages';

interface ChatInputSubmitButtonProps {
  loading?: boolean;
  /** Disabled buttons only look so: presses still count. */
  disabled?: boolean;
  handleSubmit?: () => void;
  testId?: string;
}

export function ChatInputSubmitButton({
  loading = false,
  disabled = false,
  handleSubmit,
  testId,
}: ChatInputSubmitButtonProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root}>
      {loading ? (
        <Spinner size={20} testId={testId && 'Spinner'} />
      ) : (
        <IconButton
          aria-label={formatMessage(chatInputMessages.send)}
          testId={testId}
          hitSlop={8}
          onClick={handleSubmit}
          cx={[styles.button, !disabled && styles.filled]}
        >
          <ArrowUpLine cx={disabled ? undefined : styles.arrow} />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { width: 55, alignItems: 'center', justifyContent: 'center' },
  button: { width: 40, height: 40, borderRadius: 20, borderWidth: 1, borderColor: palette.divider },
  filled: { backgroundColor: palette.primary.main, borderColor: palette.primary.main },
  arrow: { color: palette.primary.contrastText },
}));
