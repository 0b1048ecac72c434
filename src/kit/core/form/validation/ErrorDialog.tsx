import type { ReactElement, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Button, type ButtonProps } from '../../Button';
import { Dialog, type DialogProps } from '../../dialog/Dialog';
import { DialogActions } from '../../dialog/DialogActions';
import { DialogContent } from '../../dialog/DialogContent';
import { DialogTitle } from '../../dialog/DialogTitle';
import { Image } from '../../Image';
import { Warning } from '../../icons/Warning';
import { Text } from '../../Text';
import { errorDialogMessages as messages } from './errorDialog.messages';

interface ErrorDialogAction {
  /** Label of the button, unique within the dialog. */
  title: string;
  onClick?: () => void;
  variant?: ButtonProps['variant'];
}

export interface ErrorDialogProps extends Pick<DialogProps, 'open' | 'testId' | 'cx'> {
  onClose?: () => void;
  /** A text is the address of a picture. */
  icon?: ReactElement | string;
  title?: string;
  message?: string;
  /** Buttons: one beside "Dismiss", or two where the dialog can't be dismissed. */
  actions?: readonly ErrorDialogAction[];
  /** Names the only button of a dialog without actions. */
  defaultActionTitle?: string;
  /** False leaves it to the owner to close the dialog, whatever is pressed. */
  dismissible?: boolean;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'errorDialogTitle';

/** Says in its owner's words what went wrong. `useErrorDialog` keeps one; errors of the server go to `useDialog`. */
export function ErrorDialog({
  onClose,
  icon = <Warning fontSize="large" color="error" />,
  title,
  message,
  actions = [],
  defaultActionTitle,
  dismissible = true,
  ...props
}: ErrorDialogProps) {
  const { formatMessage } = useIntl();
  const close = () => dismissible && onClose?.();

  const offered = actions.slice(0, dismissible ? 1 : 2);
  const dismiss = { title: formatMessage(messages.dismiss), variant: 'tertiary' } as const;
  const buttons: ErrorDialogAction[] =
    offered.length === 0
      ? [{ title: defaultActionTitle || formatMessage(messages.ok) }]
      : [...(dismissible ? [dismiss] : []), ...offered];

  return (
    <Dialog {...props} onClose={close} aria-labelledby={`${TITLE_ID}-dialog-title`}>
      <DialogContent scrollable>
        <DialogTitle
          id={TITLE_ID}
          icon={
            typeof icon === 'string' ? (
              <Image src={icon} alt="Error" cx={{ width: 48, height: 48, backgroundColor: 'transparent' }} />
            ) : (
              icon
            )
          }
        >
          {title || formatMessage(messages.title)}
        </DialogTitle>
        <Text align="center">{message || formatMessage(messages.message)}</Text>
      </DialogContent>
      <DialogActions>
        {buttons.map(({ title: label, variant = 'primary', onClick }) => (
          <Button
            key={label}
            variant={variant}
            onClick={() => {
              onClick?.();
              close();
            }}
            cx={{ flex: 1 }}
          >
            {label}
          </Button>
        ))}
      </DialogActions>
    </Dialog>
  );
}
