import { useIntl } from 'react-intl';
import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import { PhoenixPostFlowFallbackReasons } from '@/domain/ai-posting/phoenixNames';
import { usePhoenixAnalytics } from '@/domain/ai-posting/usePhoenixAnalytics';
import { useSwitchPostFlow } from '@/domain/ai-posting/useSwitchPostFlow';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { isValidDraft } from '../form/isValidDraft';
import { comingSoonMessages as messages } from './comingSoon.messages';

/** Milliseconds until a dialog has closed: the next one can't open before. */
const DIALOG_CLOSES_WITHIN = 300;

/** The ways back to posting step by step, which ask before a started listing is lost. */
export function useCameraRollComingSoonDialog(item: PhoenixItem) {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  const { screenName } = useScreen();
  const { sendFallbackEvent } = usePhoenixAnalytics();
  const { switchToClassic } = useSwitchPostFlow();
  const hasDraft = isValidDraft(item);

  function switchBack() {
    sendFallbackEvent(item, screenName, PhoenixPostFlowFallbackReasons.CameraRollComingSoon);
    switchToClassic();
  }

  function openAreYouSureDialog() {
    if (!hasDraft) return switchBack();
    openAcknowledgeDialog({
      title: formatMessage(messages.areYouSureTitle),
      description: formatMessage(messages.areYouSureDescription),
      cancelable: true,
      action: { label: formatMessage(messages.areYouSureAction), onPress: switchBack },
    });
  }

  return {
    openAreYouSureDialog,
    openComingSoonDialog: () =>
      openAcknowledgeDialog({
        title: formatMessage(messages.title),
        description: formatMessage(messages.description),
        cancelable: true,
        action: {
          label: formatMessage(messages.action),
          onPress: () => setTimeout(openAreYouSureDialog, hasDraft ? DIALOG_CLOSES_WITHIN : 0),
        },
      }),
  };
}
