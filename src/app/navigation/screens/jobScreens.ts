import {
  BottomSheetModalOptions,
  ForcedFullScreenModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { JobPostingRoute, JobsActionPath, JobsRoute } from '@/navigation/routes/jobs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Jobs: reading, applying, posting. */
export const jobScreens: ScreenTable = {
  [JobsRoute.JobDetails]: {
    signedOut: true,
    load: () => import('@/features/jobs/details/JobDetailsScreen').then((module) => module.JobDetailsScreen),
    address: { path: JobsActionPath.JobDetails },
    identifiedBy: ['jobId'],
    options: PushPopStackAnimationOptions,
  },
  [JobsRoute.SimilarJobs]: {
    signedOut: true,
    load: () =>
      import('@/features/jobs/similar/SimilarJobsScreen').then((module) => module.SimilarJobsScreen),
    identifiedBy: ['jobId'],
    options: PushPopStackAnimationOptions,
  },
  [JobPostingRoute.JobPostingStack]: {
    signedOut: true,
    load: () =>
      import('@/features/jobs/posting/JobPostingNavigator').then((module) => module.JobPostingNavigator),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.PostJobFlowScreen]: {
    load: () =>
      import('@/features/jobs/posting/PostJobFlowScreen').then((module) => module.PostJobFlowScreen),
    options: BottomSheetModalOptions,
  },
  [JobsRoute.JobInterestPicker]: {
    load: () =>
      import('@/features/jobs/interests/JobInterestPickerScreen').then(
        (module) => module.JobInterestPickerScreen,
      ),
    options: FullScreenModalOptions,
  },
};
