import { type ReactNode, useRef } from 'react';
import { IconButton } from '@/kit/core/IconButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Draggable } from './Draggable';

interface DraggableButtonProps {
  visible: boolean;
  onPress: () => void;
  'aria-label': string;
  testId?: string;
  children: ReactNode;
}

/** A button that can be moved out of the way. */
export function DraggableButton({ visible, onPress, testId, children, ...props }: DraggableButtonProps) {
  const styles = useStyles();
  const wasDragged = useRef(false);
  return (
    <Draggable
      visible={visible}
      initialHeight={2 / 3}
      onDrag={() => {
        wasDragged.current = true;
      }}
    >
      <IconButton
        {...props}
        onClickIn={() => {
          wasDragged.current = false;
        }}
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
