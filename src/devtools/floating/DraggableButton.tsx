import { type ReactNode, useRef } from 'react';
import { IconButton } from '@/kit/core/IconButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Draggable } from './Draggable';

interface DraggableButtonProps {
  visible: boolean;
  /** Where it begins, as a share of the screen's height. */
  initialHeight?: number;
  onPress: () => void;
  'aria-label': string;
  testId?: string;
  children: ReactNode;
}

/** A button that can be moved out of the way. */
export function DraggableButton({
  visible,
  initialHeight = 2 / 3,
  onPress,
  testId,
  children,
  ...props
}: DraggableButtonProps) {
  const styles = useStyles();
  const wasDragged = useRef(false);
  return (
    <Draggable
      visible={visible}
      initialHeight={initialHeight}
      onTouch={() => {
        wasDragged.current = false;
      }}
      onDrag={() => {
        wasDragged.current = true;
      }}
    >
      <IconButton
        {...props}
        // A browser takes the end of a drag for a press.
        onClick={() => !wasDragged.current && onPress()}
        testId={testId}
        cx={styles.button}
      >
        {children}
      </IconButton>
    </Draggable>
  );
}

const useStyles = makeStyles(({ palette, shadows }) => ({
  button: { width: 48, height: 48, backgroundColor: palette.background.paper, boxShadow: shadows[1] },
}));
