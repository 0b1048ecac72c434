import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogNavigationActionIcon } from '@/kit/core/dialog/DialogNavigationAction';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ClosableDialogPageProps {
  closeLabel?: string;
  onClose: () => void;
  actions?: ReactNode;
  /** For content that lays itself out in all the room there is. */
  fills?: boolean;
  children: ReactNode;
}

/** A page of a dialog whose heading stands in its content, under a picture. */
export function ClosableDialogPage({
  closeLabel = 'Close Dialog',
  onClose,
  actions,
  fills = false,
  children,
}: ClosableDialogPageProps) {
  const styles = useStyles();
  return (
    <>
      <Box cx={styles.head}>
        <DialogNavigationActionIcon aria-label={closeLabel} onClick={onClose}>
          <CloseOutlinedRight />
        </DialogNavigationActionIcon>
      </Box>
      <DialogContent scrollable={!fills} cx={[styles.content, fills && styles.filling]}>
        {children}
      </DialogContent>
      {actions && <DialogActions>{actions}</DialogActions>}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  head: { paddingHorizontal: spacing(2) },
  content: { alignItems: 'center' },
  filling: { flexGrow: 1 },
}));
