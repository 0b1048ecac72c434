import { useEffect, useEffectEvent } from 'react';
import { PhoenixBetaButton } from '@/domain/ai-posting/PhoenixBetaButton';
import { usePhoenixAnalytics } from '@/domain/ai-posting/usePhoenixAnalytics';
import { usePhoenixPostFlowOnboarding } from '@/domain/ai-posting/usePhoenixPostFlowOnboarding';
import { usePhoenixPostflowExperiment } from '@/domain/ai-posting/usePhoenixPostflowExperiment';
import { useSwitchPostFlow } from '@/domain/ai-posting/useSwitchPostFlow';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { selectPostflowPhoenixEnabled, toggleEnabled } from '@/state/slices/postFlowPhoenix';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Leads to posting camera first, by itself if nothing has been entered and nobody has chosen otherwise. */
export function PostFlowBetaSwitch() {
  const { enabled } = usePhoenixPostflowExperiment();
  const choice = useAppSelector(selectPostflowPhoenixEnabled);
  const dispatch = useAppDispatch();
  const { title, coverPhotoOriginal } = useListingDraft().draft;
  const { showOnboarding } = usePhoenixPostFlowOnboarding();
  const { switchToPhoenix } = useSwitchPostFlow();
  const { sendBetaButtonToggledEvent } = usePhoenixAnalytics();

  const goCameraFirst = () => {
    showOnboarding();
    switchToPhoenix();
  };
  const openAsChosen = useEffectEvent(() => {
    if (enabled && choice !== false && !title && !coverPhotoOriginal) goCameraFirst();
  });
  useEffect(() => openAsChosen(), []);

  function press(isOn: boolean) {
    sendBetaButtonToggledEvent(undefined, false, isOn);
    // Switched off, the button leads nowhere: posting step by step is open already.
    if (isOn) dispatch(toggleEnabled(false));
    else goCameraFirst();
  }
  return enabled ? <PhoenixBetaButton onClick={press} /> : null;
}
