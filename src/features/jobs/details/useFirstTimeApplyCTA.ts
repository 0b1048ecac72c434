import { useEffect, useEffectEvent, useState } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';
import { DAY_SECONDS } from '@/config/format/durations';
import { LDRunner } from '@/state/runner/LDRunner';
import { JOBS_FIRST_TIME_APPLY_CTA_RUNNER_KEY } from '@/state/storage/storageKeys';

const TOOLTIP_DURATION = 3000;

const runner = LDRunner(JOBS_FIRST_TIME_APPLY_CTA_RUNNER_KEY);

/** Encourages people to apply, unless they have done so within the last day. */
export function useFirstTimeApplyCTA() {
  const trial = useExperiment('jobs_-_first_time_apply_cta').value;
  const [tooltipEnabled, setTooltipEnabled] = useState(false);
  const [firstTimeCTAEnabled, setFirstTimeCTAEnabled] = useState(false);

  const start = useEffectEvent(async () => {
    if (!trial.tooltipEnabled && !trial.firstTimeCTAEnabled) return;
    if (!(await runner.willRunFunc({ timeBetweenRuns: DAY_SECONDS }).catch(() => false))) return;
    setTooltipEnabled(trial.tooltipEnabled);
    setFirstTimeCTAEnabled(trial.firstTimeCTAEnabled);
  });
  useEffect(() => {
    start();
  }, []);

  useEffect(() => {
    if (!tooltipEnabled) return;
    const timer = setTimeout(() => setTooltipEnabled(false), TOOLTIP_DURATION);
    return () => clearTimeout(timer);
  }, [tooltipEnabled]);

  return {
    tooltipEnabled,
    firstTimeCTAEnabled,
    closeTooltip: () => setTooltipEnabled(false),
    handleApplyClick: () => void runner.setLastSuccessfulRunDateToNow().catch(() => undefined),
  };
}
