import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { useDialogState } from '@/kit/core/dialog/useDialogState';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { LocationDialogPages, type LocationDialogPagesProps, type Page } from './LocationDialogPages';
import { LOCATION_DIALOG_TITLE_ID } from './LocationErrorPage';

export interface LocationDialogProps extends Omit<LocationDialogPagesProps, 'page' | 'setPage'> {
  open: boolean;
  ref?: Ref<ViewInstance>;
}

const MOST_HEIGHT = 650;

/** Asks where and how to search. Its owner knows the places, and keeps what was chosen. */
export function LocationDialog({ open, ref, ...props }: LocationDialogProps) {
  const isMobile = useIsMobile();
  const [page, setPage] = useDialogState<Page>(open, props.city ? 'settings' : 'location');
  return (
    <Dialog
      ref={ref}
      variant="drawer"
      fullScreen={isMobile}
      open={open}
      onClose={props.onClose}
      aria-labelledby={LOCATION_DIALOG_TITLE_ID}
      cx={!isMobile && page !== 'error' && { maxHeight: MOST_HEIGHT }}
      testId={props.testId}
    >
      <LocationDialogPages {...props} page={page} setPage={setPage} />
    </Dialog>
  );
}
