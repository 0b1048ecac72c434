import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { EmptyState } from '@/kit/core/EmptyState';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { BellOutlined } from '@/kit/core/icons/BellOutlined';
import { NotificationsOutlined } from '@/kit/core/icons/NotificationsOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AnimationType } from '@/kit/native/animation';
import type { PushDialogData } from './PushNotificationContext';

const icons = { BellOutlined, NotificationsOutlined };

interface Props {
  open: boolean;
  data: PushDialogData;
  onClose: () => void;
  testId?: string;
}

/** Notification dialog: says what notifications are good for, before the phone asks to allow them. */
export function PushNotificationPermissionRequestDialog({ open, data, onClose, testId = '' }: Props) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { title, description, iconVariant, action, cancelable = false, cancelableText } = data;
  const Icon = iconVariant && icons[iconVariant];

  // The phone's own dialog comes when this one has left: two at once would get in each other's way.
  const goOn = useSingleAction(async () => {
    onClose();
    await new Promise((resolve) => setTimeout(resolve, AnimationType.ExitsAndClosings));
    action.onPress();
  });

  return (
    <Dialog
      open={open}
      // Escape and the back key: where only one way leads on, they take it.
      onClose={cancelable ? onClose : goOn.run}
      disableBackdropClick
      aria-label={title}
      testId={testId || undefined}
    >
      <EmptyState
        icon={Icon && <Icon cx={styles.icon} testId={`${testId}.${iconVariant}`} />}
        title={title}
        description={description}
        actions={
          <>
            <Button variant="primary" onClick={goOn.run}>
              {action.label}
            </Button>
            {cancelable && (
              <Button variant="tertiary" onClick={onClose}>
                {cancelableText ?? formatMessage(commonActions.cancel)}
              </Button>
            )}
          </>
        }
      />
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ icon: { width: spacing(6), height: spacing(6) } }));
