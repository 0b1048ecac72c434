import { PostFlowStep } from './PostFlowStep';

/** The steps of posting, as the reports count them. */
export enum AnalyticsPostFlowStep {
  Step1,
  Step2,
  Step3,
  Step4,
  Step4_5,
  Step5,
}

export const navigationStepToAnalyticsStep: Record<PostFlowStep, AnalyticsPostFlowStep> = {
  [PostFlowStep.Photo]: AnalyticsPostFlowStep.Step1,
  [PostFlowStep.Details]: AnalyticsPostFlowStep.Step2,
  [PostFlowStep.Price]: AnalyticsPostFlowStep.Step3,
  [PostFlowStep.Post]: AnalyticsPostFlowStep.Step4,
  [PostFlowStep.PurchasePost]: AnalyticsPostFlowStep.Step4_5,
  [PostFlowStep.Review]: AnalyticsPostFlowStep.Step5,
};
