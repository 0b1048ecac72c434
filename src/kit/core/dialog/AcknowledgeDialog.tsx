import { type ReactElement, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Button } from '../Button';
import { commonActions } from './commonActions.messages';
import { DialogLayer } from './DialogLayer';
import { Question } from './Question';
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
    /** Side of the button beside the way out; on the right unless told otherwise. */
    position?: 'left' | 'right';
  };
  cancelAction?: DialogAction;
  /** Lets the user leave without acting, by a button, the back key or a press beside the dialog. */
  cancelable?: boolean;
  /** Called when the user leaves without acting. */
  onCancel?: () => void;
}

interface Props {
  /** The question to ask; without one the dialog is closed. */
  question?: AcknowledgeDialogProps;
  onClose: () => void;
}

/** Asks a question or gives a notice that has to be answered. */
export function AcknowledgeDialog({ question, onClose }: Props) {
  const { internalState, transition } = useInternalOpenCloseStateTransition(question !== undefined, question);
  const answered = useRef<AcknowledgeDialogProps>(undefined);
  if (!internalState) return null;

  /** Answers count once: a second press may come before the dialog is drawn closing. */
  const answer = (run?: () => void) => () => {
    if (!question || answered.current === question) return;
    answered.current = question;
    onClose();
    run?.();
  };
  return (
    <OpenQuestion
      {...internalState}
      isOpen={question !== undefined}
      transition={transition}
      answer={answer}
    />
  );
}

type OpenQuestionProps = AcknowledgeDialogProps &
  Pick<Parameters<typeof DialogLayer>[0], 'isOpen' | 'transition'> & {
    answer: (run?: () => void) => () => void;
  };

function OpenQuestion({
  title,
  description,
  icon,
  action,
  cancelAction,
  cancelable = false,
  onCancel,
  isOpen,
  transition,
  answer,
}: OpenQuestionProps) {
  const { formatMessage } = useIntl();
  const canLeave = cancelable || cancelAction !== undefined;

  const leave = answer(() => {
    cancelAction?.onPress?.();
    onCancel?.();
  });

  const buttons = [
    canLeave && (
      <Button key="leave" variant="tertiary" onClick={leave}>
        {cancelAction?.label ?? formatMessage(commonActions.cancel)}
      </Button>
    ),
    <Button
      key="act"
      variant={action.destructive ? 'destructive' : 'primary'}
      isFinal
      onClick={answer(action.onPress)}
    >
      {action.label}
    </Button>,
  ];

  return (
    <DialogLayer
      isOpen={isOpen}
      transition={transition}
      onLeave={canLeave ? leave : () => {}}
      aria-label={title}
    >
      <Question
        title={title}
        body={description}
        icon={icon}
        buttons={action.position === 'left' ? buttons.toReversed() : buttons}
      />
    </DialogLayer>
  );
}
