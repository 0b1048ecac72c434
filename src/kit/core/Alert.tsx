import { useIntl } from 'react-intl';
import { alertMessages } from './alert.messages';
import { Box, type BoxProps } from './Box';
import { extractStringFromChildren } from './extractString';
import { useAnnouncement } from './hooks/useAnnouncement';
import { IconButton } from './IconButton';
import { CloseOutlined } from './icons/CloseOutlined';
import type { SvgIconComponent } from './icons/createSvgIcon';
import { ErrorOutlined } from './icons/ErrorOutlined';
import { InfoOutlined } from './icons/InfoOutlined';
import { Success } from './icons/Success';
import { WarningOutlined } from './icons/WarningOutlined';
import { Text } from './Text';
import { makeStyles } from './theme/makeStyles';
import { useTheme } from './theme/useTheme';

export type AlertVariant = 'info' | 'success' | 'warning' | 'error';

export interface AlertProps extends BoxProps {
  variant?: AlertVariant;
  /** Gives the notice a close button; the caller takes it away. */
  onClose?: () => void;
}

const icons: Record<AlertVariant, SvgIconComponent> = {
  info: InfoOutlined,
  success: Success,
  warning: WarningOutlined,
  error: ErrorOutlined,
};

export function Alert({ variant = 'success', onClose, cx, children, ...props }: AlertProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { main, contrastText } = useTheme().palette[variant];
  const Icon = icons[variant];
  const ink = { color: contrastText };
  useAnnouncement(extractStringFromChildren(children));
  return (
    <Box {...props} cx={[styles.root, { backgroundColor: main }, cx]}>
      <Icon titleAccess={formatMessage(alertMessages[variant])} cx={ink} />
      <Text variant="primaryBody1" cx={[styles.content, ink]}>
        {children}
      </Text>
      {onClose && (
        <IconButton aria-label={formatMessage(alertMessages.close)} cx={styles.close} onClick={onClose}>
          <CloseOutlined cx={ink} />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: shape.borderRadius,
  },
  content: { flex: 1 },
  /** The touch area reaches into the notice's own padding. */
  close: { margin: spacing(-1.5) },
}));
