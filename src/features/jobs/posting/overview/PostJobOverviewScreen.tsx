import { Formik } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { readUnfinishedForm } from '@/frame/useUnfinishedForm';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { useFormFieldHelper } from '@/kit/core/form/useFormFieldHelper';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { JobPostingRoute } from '@/navigation/routes/jobs';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { JOB_FORM, type JobPost, JobPostKeys } from '../JobPost';
import { useProvidePostJobContext } from '../PostJobProvider';
import { ApplyMethodField } from './ApplyMethodField';
import { JobFields } from './JobFields';
import { JobFormFieldsContext } from './JobFormFieldsContext';
import { JobPostingGuidelinesAlert } from './JobPostingGuidelinesAlert';
import { KeepJobPost } from './KeepJobPost';
import { postJobOverviewMessages as messages } from './overview.messages';
import { PayFields } from './PayFields';
import { useCompanyLogo } from './useCompanyLogo';
import { usePostJobOverviewValidationSchema } from './usePostJobOverviewValidationSchema';
import { useSubmitJobPost } from './useSubmitJobPost';

const TEST_ID = 'PostJobOverviewScreen';

/** Fields of the job form that have rules, from top to bottom. */
const FIELDS_WITH_RULES = [
  JobPostKeys.PostCode,
  JobPostKeys.Title,
  JobPostKeys.Description,
  JobPostKeys.Category,
  JobPostKeys.EmploymentType,
  JobPostKeys.Employer,
  JobPostKeys.WageMinAmount,
  JobPostKeys.WageMaxAmount,
  JobPostKeys.ApplyMethodValue,
];

/** The form in which an employer describes a job. */
export function PostJobOverviewScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const { jobPost } = useProvidePostJobContext();
  const [initialValues] = useState(() =>
    jobPost.title ? jobPost : { ...jobPost, ...readUnfinishedForm<JobPost>(JOB_FORM) },
  );
  const { postJobOverviewSchema } = usePostJobOverviewValidationSchema();
  const { assignRef, formRef, scrollViewRef, scrollToFirstInvalidField } = useFormFieldHelper<JobPost>({
    fieldOrder: FIELDS_WITH_RULES,
  });
  const logo = useCompanyLogo((image) => void formRef.current?.setFieldValue(JobPostKeys.Image, image));
  const submit = useSubmitJobPost(logo);
  const isFlowSimplified = useExperiment('vert-jobs-simplify-post-flow').get(
    'job_post_simplify_flow_enabled',
  );
  useScreenEvents(JobPostingRoute.PostJobOverview);

  return (
    <Screen name={JobPostingRoute.PostJobOverview} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.formTitle)}
        rightAction={<CloseButton onClick={goBack} testId={`${TEST_ID}.cancelButton`} />}
      />
      <ScreenContent
        ref={scrollViewRef}
        gutter
        scrollable
        ScrollViewProps={{ contentContainerStyle: styles.content }}
        testId={`${TEST_ID}ScreenContent`}
      >
        {!isFlowSimplified && <JobPostingGuidelinesAlert testId={`${TEST_ID}GuidelinesAlert`} />}
        <JobFormFieldsContext value={assignRef}>
          <Formik
            innerRef={formRef}
            initialValues={initialValues}
            validationSchema={postJobOverviewSchema}
            onSubmit={submit}
          >
            <Form cx={styles.form}>
              <KeepJobPost />
              <JobFields {...logo} />
              <PayFields />
              <ApplyMethodField testId={`${TEST_ID}ApplyMethod`} />
              <SubmitButton onClick={scrollToFirstInvalidField}>
                {formatMessage(messages.nextButtonTitle)}
              </SubmitButton>
            </Form>
          </Formik>
        </JobFormFieldsContext>
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(3), paddingTop: spacing(1), paddingBottom: spacing(4) },
  form: { gap: spacing(3) },
}));
