import { useIntl } from 'react-intl';
import { AlertStates } from '@/domain/feed/analytics/feedEvents';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { usePresentError } from '@/frame/usePresentError';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { similarItemsAlertMessages as messages } from './similarItemsAlert.messages';
import type { useSimilarItemsAlert } from './useSimilarItemsAlert';

type SimilarItemsAlert = ReturnType<typeof useSimilarItemsAlert> & {
  similarItemsAlertId: string | null | undefined;
};

/** Says what has become of an alert, and lets people take it back. */
export function useSimilarItemsAlertToast({
  loading,
  similarItemsAlertId,
  saveSimilarItemsAlert,
  removeSimilarItemsAlert,
  findAlertId,
}: SimilarItemsAlert) {
  const { formatMessage } = useIntl();
  const { white } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const { screenName } = useScreen();
  const { trackSearchAlertToastUndoClick } = useSearchAnalytics(screenName);
  const presentError = usePresentError();
  const tell = (error: unknown) => presentError({ error });

  // Toast buttons act on what holds when they are pressed.
  const remove = useStableCallback(async () => {
    if (loading) return;
    trackSearchAlertToastUndoClick(AlertStates.UNSET);
    const id = similarItemsAlertId || (await findAlertId().catch(tell));
    if (!id) return;
    await removeSimilarItemsAlert(id).then(showAlertRemovedToast, ignoreShown);
  });
  const setAgain = useStableCallback(async () => {
    if (loading) return;
    trackSearchAlertToastUndoClick(AlertStates.SET);
    await saveSimilarItemsAlert().then(() => showAlertSavedToast(), tell);
  });

  const showAlertSavedToast = (callback?: () => void) =>
    showToast({
      title: formatMessage(messages.set),
      icon: <CheckOutlined htmlColor={white} />,
      buttonText: formatMessage(messages.buttonUndo),
      onButtonPress: remove,
      callback,
    });
  const showAlertRemovedToast = () =>
    showToast({
      title: formatMessage(messages.removed),
      icon: <UnblockOutlined htmlColor={white} />,
      buttonText: formatMessage(messages.buttonUndo),
      onButtonPress: setAgain,
    });

  return {
    /** Toasts: `callback` runs once the toast has left. */
    showAlertSavedToast,
    showAlertRemovedToast,
    showSaveConflictToast: () =>
      showToast({
        title: formatMessage(messages.conflictError),
        icon: <WarningOutlined htmlColor={white} />,
        buttonText: formatMessage(messages.buttonRemove),
        onButtonPress: remove,
      }),
    showSaveLimitReachedToast: () =>
      showToast({
        title: formatMessage(messages.limitError),
        icon: <WarningOutlined htmlColor={white} />,
      }),
  };
}

/** Failed removals have been shown already. */
const ignoreShown = () => undefined;
