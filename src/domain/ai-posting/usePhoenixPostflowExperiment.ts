import { useEffect, useState } from 'react';
import { Environment } from '@/config/environment';
import { useExperiment, useStatsigClient } from '@/config/experiments/useExperiment';
import { useRemoteConfig } from '@/config/remoteConfig';
import { device } from '@/platform/device/device';
import { useEnvironment } from '@/state/environment';
import { selectPostflowPhoenixEnabled, toggleEnabled } from '@/state/slices/postFlowPhoenix';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether people are offered to post camera first, and how. */
export function usePhoenixPostflowExperiment() {
  const isProduction = useEnvironment() === Environment.Production;
  const { phoenixProdPilotEnabled } = useRemoteConfig().featureFlags;
  const trial = useExperiment('core_-_phoenix', { disableExposureLog: true }).value;
  const rollout = useExperiment('core_-_phoenix_rollout').value;
  const isLoading = useStatsigClient().client.loadingStatus === 'Loading';
  const isReleased = phoenixProdPilotEnabled || rollout.enabled;
  const enabled = !device.isTablet && (isProduction ? isReleased : trial.enabled);

  const choice = useAppSelector(selectPostflowPhoenixEnabled);
  const dispatch = useAppDispatch();
  // The experiment's first answer holds: nobody is moved to another flow in the middle of something.
  const [wasEnabled] = useState(enabled);
  useEffect(() => {
    if (wasEnabled && choice === undefined) dispatch(toggleEnabled(true));
  }, [wasEnabled, choice, dispatch]);

  return {
    enabled,
    isLoading,
    cameraRollEnabled: rollout.camera_roll_enabled,
    maxPhotos: rollout.max_photos,
  };
}
