import { Box, type BoxProps } from '../Box';
import type { IconButtonProps } from '../IconButton';
import { ActionIcon } from '../screen/ActionIcon';
import { makeStyles } from '../theme/makeStyles';

type Placement = 'left' | 'right';

export interface DialogNavigationActionProps extends BoxProps {
  placement?: Placement;
}

/** Puts what it holds at a side of the dialog's head. */
export function DialogNavigationAction({ placement = 'right', cx, ...props }: DialogNavigationActionProps) {
  const styles = useStyles();
  return <Box {...props} cx={[styles[placement], cx]} />;
}

export type DialogNavigationActionIconProps = IconButtonProps & { placement?: Placement };

/** An icon to press at a side of the dialog's head. */
export const DialogNavigationActionIcon = ({
  placement = 'right',
  ...props
}: DialogNavigationActionIconProps) => (
  <DialogNavigationAction placement={placement}>
    <ActionIcon {...props} align={placement} />
  </DialogNavigationAction>
);

const useStyles = makeStyles(() => ({
  left: { alignSelf: 'flex-start', marginRight: 'auto' },
  right: { alignSelf: 'flex-end', marginLeft: 'auto' },
}));
