import { useIntl } from 'react-intl';
import { useFeatureGate } from '@/config/experiments/useExperiment';
import { JobApplyMethod } from '@/graphql/generated/schema';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { Tooltip } from '@/kit/core/tooltip/Tooltip';
import { ApplyButton } from '@/kit/features/jobs/ApplyButton';
import type { ApplyAction } from '@/kit/features/jobs/applyActions';
import type { JobApplyCTA } from '@/navigation/routes/jobs';
import { jobDetailsMessages as messages } from './jobDetails.messages';
import type { JobDetails } from './useEnrichJobDetailsProps';
import { useFirstTimeApplyCTA } from './useFirstTimeApplyCTA';
import { useHandleJobApplyClick } from './useHandleJobApplyClick';

interface JobDetailsFooterProps {
  job: JobDetails;
  applyCTA: JobApplyCTA;
  testId: string;
}

/** Button to apply to a job, always in sight below its details. */
export function JobDetailsFooter({ job, applyCTA, testId }: JobDetailsFooterProps) {
  const { formatMessage } = useIntl();
  const { handleApplyClick } = useHandleJobApplyClick(job);
  const firstTime = useFirstTimeApplyCTA();
  const hasQuickApply = useFeatureGate('gext-jobs-quick-apply').value;
  const actions: Record<JobApplyMethod, ApplyAction | undefined> = {
    [JobApplyMethod.Email]: 'email',
    [JobApplyMethod.Phone]: 'call',
    [JobApplyMethod.Website]: hasQuickApply ? 'quickApplyLink' : undefined,
  };
  const { run: apply } = useSingleAction(() => {
    firstTime.handleApplyClick();
    return handleApplyClick(applyCTA);
  });
  const encouragement = formatMessage(messages.applyToYourFirstJob);

  return (
    <ScreenFooter gutter topBorder>
      {firstTime.firstTimeCTAEnabled && (
        <Text variant="primaryBody1" align="center" gutterBottom>
          {encouragement}
        </Text>
      )}
      <Tooltip
        title={encouragement}
        open={firstTime.tooltipEnabled}
        onClose={firstTime.closeTooltip}
        variant="alert"
      >
        <ApplyButton actionType={actions[applyCTA.method]} onClick={() => apply()} testId={testId} />
      </Tooltip>
    </ScreenFooter>
  );
}
