import { useRef } from 'react';
import type { LDException } from '@/data/errors/LDException';
import { ErrorDialogCard } from '@/kit/core/error/ErrorDialogCard';
import { useInfoFromError } from '@/kit/core/error/useInfoFromError';
import { LDDialog } from '@/kit/native/dialog/LDDialog';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAndroidBackButton } from '../useAndroidBackButton';
import { useAnswerDialog } from './useAnswerDialog';

interface ErrorDialogParams {
  error?: unknown;
  /** Title, message and actions from the server, shown in place of the error's own. */
  ldException?: LDException;
  onDismiss?: () => void;
}

/** Opened by `LDCommonNavs.presentError`. */
export function ErrorDialogScreen() {
  const { error, ldException, onDismiss } = useRouteParams<ErrorDialogParams>();
  const { actions = [], dismissible } = { ...useInfoFromError(error), ...ldException };
  const answer = useAnswerDialog();
  const isDismissed = useRef(false);

  const close = () => answer();
  const goOn = () => {
    if (isDismissed.current || !onDismiss) return;
    isDismissed.current = true;
    LDNavigation.performWhenAvailable(onDismiss);
  };

  useAndroidBackButton(() => {
    if (dismissible || actions.length === 0) {
      close();
      goOn();
    }
    return true;
  });

  return (
    <LDDialog>
      <ErrorDialogCard error={error} exception={ldException} onClose={close} onDismiss={goOn} />
    </LDDialog>
  );
}
