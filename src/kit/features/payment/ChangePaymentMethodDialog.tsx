import { type Ref, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import {
  ChangePaymentMethodDialogAdd,
  type ChangePaymentMethodDialogAddProps,
} from './ChangePaymentMethodDialogAdd';
import { TITLE_ID } from './ChangePaymentMethodDialogContainer';
import { ChangePaymentMethodDialogContext, type Page, pages } from './ChangePaymentMethodDialogContext';
import {
  ChangePaymentMethodDialogList,
  type ChangePaymentMethodDialogListProps,
} from './ChangePaymentMethodDialogList';

interface ChangePaymentMethodDialogProps
  extends ChangePaymentMethodDialogListProps,
    ChangePaymentMethodDialogAddProps {
  open: boolean;
  onClose: () => void;
  ref?: Ref<ViewInstance>;
}

const LEAST_HEIGHT = 576;

/** Chooses which stored card pays, or adds one. Stands below a `StripeProvider`. */
export function ChangePaymentMethodDialog({ open, onClose, ref, ...props }: ChangePaymentMethodDialogProps) {
  const isMobile = useIsMobile();
  const [currentPage, setCurrentPage] = useState<Page>(pages.PAYMENT_METHOD_LIST);
  // Closing the dialog resets its page: it always opens on the list of cards.
  if (!open && currentPage !== pages.PAYMENT_METHOD_LIST) setCurrentPage(pages.PAYMENT_METHOD_LIST);
  return (
    <Dialog
      ref={ref}
      open={open}
      onClose={onClose}
      fullScreen={isMobile}
      aria-labelledby={TITLE_ID}
      testId={props.testId}
      cx={!isMobile && { minHeight: LEAST_HEIGHT }}
    >
      <ChangePaymentMethodDialogContext value={{ setCurrentPage, onClose }}>
        {currentPage === pages.PAYMENT_METHOD_LIST ? (
          <ChangePaymentMethodDialogList {...props} />
        ) : (
          <ChangePaymentMethodDialogAdd {...props} />
        )}
      </ChangePaymentMethodDialogContext>
    </Dialog>
  );
}
