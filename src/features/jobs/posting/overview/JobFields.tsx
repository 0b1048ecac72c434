import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { FormField } from '@/kit/core/form/FormField';
import { ModalFormFieldSelection } from '@/kit/core/form/ModalFormFieldSelection';
import { Link } from '@/kit/core/Link';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { type JobPost, JobPostKeys } from '../JobPost';
import { ImageSelector } from './ImageSelector';
import { useJobFormFields } from './JobFormFieldsContext';
import { JobTextField } from './JobTextField';
import {
  companyNameTooltipMessage,
  formLabels,
  jobLocationHelpMessage,
  postJobOverviewMessages as messages,
} from './overview.messages';
import type { useCompanyLogo } from './useCompanyLogo';
import { useJobFormOptions } from './useJobFormOptions';
import { DESCRIPTION_MAX_LENGTH, POST_CODE_LENGTH } from './usePostJobOverviewValidationSchema';

type CompanyLogoUpload = Pick<ReturnType<typeof useCompanyLogo>, 'uploadLogoImage' | 'uploadingLogo'>;

const linkTo = (open: () => void) => (parts: ReactNode) => (
  <Link key="link" variant="inherit" onClick={open}>
    {parts}
  </Link>
);

/** Fields for the job itself and for who offers it. */
export function JobFields({ uploadLogoImage, uploadingLogo }: CompanyLogoUpload) {
  const { formatMessage } = useIntl();
  const { values } = useFormikContext<JobPost>();
  const assignRef = useJobFormFields();
  const { categories, employmentTypes, shiftTypes, workplaceTypes } = useJobFormOptions();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const logoLabel = formatMessage(formLabels.companyLogo);
  return (
    <>
      <JobTextField
        name={JobPostKeys.PostCode}
        label={formatMessage(formLabels.jobLocation)}
        helpText={formatMessage(jobLocationHelpMessage, { postCodeLength: POST_CODE_LENGTH })}
        tooltip={formatMessage(messages.jobLocationTooltip)}
        maxLength={POST_CODE_LENGTH}
        InputProps={{ inputMode: 'numeric', autoComplete: 'postal-code' }}
      />
      <JobTextField name={JobPostKeys.Title} label={formatMessage(formLabels.jobTitle)} />
      <JobTextField
        name={JobPostKeys.Description}
        label={formatMessage(formLabels.jobDescription)}
        helpText={formatMessage(messages.jobDescriptionGuidance)}
        tooltip={formatMessage(messages.jobDescriptionTooltip)}
        showCharCounter
        maxLength={DESCRIPTION_MAX_LENGTH}
        InputProps={{ multiline: true, rows: 5, rowsMax: 14 }}
      />
      <ModalFormFieldSelection
        ref={assignRef(JobPostKeys.Category)}
        fieldName={JobPostKeys.Category}
        title={formatMessage(formLabels.jobCategory)}
        options={categories}
        searchable
      />
      <ModalFormFieldSelection
        ref={assignRef(JobPostKeys.EmploymentType)}
        fieldName={JobPostKeys.EmploymentType}
        title={formatMessage(formLabels.employmentType)}
        {...employmentTypes}
        variant="medium"
      />
      <JobTextField
        name={JobPostKeys.Employer}
        label={formatMessage(formLabels.companyName)}
        tooltip={formatMessage(companyNameTooltipMessage, {
          LDLink: linkTo(() => navigateToHelpArticle(HelpArticleId.ProhibitedJobsGuidelines)),
        })}
      />
      <FormField label={logoLabel} tooltip={formatMessage(messages.companyLogoTooltip)}>
        <ImageSelector
          aria-label={logoLabel}
          src={values.image?.localUrl}
          loading={uploadingLogo}
          onSelect={uploadLogoImage}
          testId="CompanyLogo"
        />
      </FormField>
      <ModalFormFieldSelection
        fieldName={JobPostKeys.ShiftType}
        title={formatMessage(formLabels.shiftType)}
        options={shiftTypes}
        isRequired={false}
        variant="medium"
      />
      <ModalFormFieldSelection
        fieldName={JobPostKeys.WorkplaceType}
        title={formatMessage(formLabels.workplaceType)}
        options={workplaceTypes}
        isRequired={false}
        variant="small"
      />
    </>
  );
}
