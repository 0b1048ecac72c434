import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '../Box';
import { Button } from '../Button';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { commonActions } from './commonActions.messages';
import { Dialog } from './Dialog';
import { useInternalOpenCloseStateTransition } from './useInternalOpenCloseStateTransition';

interface DialogAction {
  label: string;
  onPress?: () => void;
}

export interface AcknowledgeDialogProps {
  title: string;
  description?: string;
  icon?: ReactElement;
  /** The dialog closes before it runs. */
  action: DialogAction & {
    destructive?: boolean;
    /** Beside the way out; on the right unless told otherwise. */
    position?: 'left' | 'right';
  };
  cancelAction?: DialogAction;
  /** Lets the user leave without acting, by a button, the back key or a press beside the dialog. */
  cancelable?: boolean;
  /** Runs when the user leaves so. */
  onCancel?: () => void;
}

interface Props {
  /** What is asked; nothing closes the dialog. */
  question?: AcknowledgeDialogProps;
  onClose: () => void;
}

/** Asks a question or gives a notice that has to be answered. */
export function AcknowledgeDialog({ question, onClose }: Props) {
  const { internalState, transition } = useInternalOpenCloseStateTransition(question !== undefined, question);
  if (!internalState) return null;
  return (
    <Question {...internalState} isOpen={question !== undefined} transition={transition} onClose={onClose} />
  );
}

type QuestionProps = AcknowledgeDialogProps &
  Pick<Props, 'onClose'> &
  Pick<Parameters<typeof Dialog>[0], 'isOpen' | 'transition'>;

function Question({
  title,
  description,
  icon,
  action,
  cancelAction,
  cancelable = false,
  onCancel,
  isOpen,
  transition,
  onClose,
}: QuestionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const canLeave = cancelable || cancelAction !== undefined;

  /** While it closes, nothing counts any more: an answer is given once. */
  const answer = (run?: () => void) => () => {
    if (!isOpen) return;
    onClose();
    run?.();
  };
  const leave = answer(() => {
    cancelAction?.onPress?.();
    onCancel?.();
  });

  return (
    <Dialog isOpen={isOpen} transition={transition} onLeave={canLeave ? leave : () => {}} aria-label={title}>
      {icon}
      <Text component="h2" variant="h4">
        {title}
      </Text>
      {description ? <Text color="secondary">{description}</Text> : null}
      <Box cx={[styles.actions, action.position === 'left' && styles.actionFirst]}>
        {canLeave && (
          <Button variant="secondary" cx={styles.button} onClick={leave}>
            {cancelAction?.label ?? formatMessage(commonActions.cancel)}
          </Button>
        )}
        <Button
          variant={action.destructive ? 'destructive' : 'primary'}
          cx={styles.button}
          onClick={answer(action.onPress)}
        >
          {action.label}
        </Button>
      </Box>
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  actions: { flexDirection: 'row', gap: spacing(1), marginTop: spacing(1) },
  actionFirst: { flexDirection: 'row-reverse' },
  button: { flexGrow: 1, flexBasis: 0 },
}));
