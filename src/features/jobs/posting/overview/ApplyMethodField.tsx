import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { JobApplyMethod } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import type { InputProps } from '@/kit/core/form/Input';
import { ModalFormFieldSelection } from '@/kit/core/form/ModalFormFieldSelection';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { addWebsitePrefix, HTTPS } from '@/navigation/url/addWebsitePrefix';
import { type JobPost, JobPostKeys } from '../JobPost';
import { JobTextField } from './JobTextField';
import { applyValueMessages, formLabels, postJobOverviewMessages as messages } from './overview.messages';
import { useJobFormOptions } from './useJobFormOptions';

const ways: Record<JobApplyMethod, { label: MessageDescriptor; input: InputProps }> = {
  [JobApplyMethod.Website]: {
    label: applyValueMessages.website,
    input: { inputMode: 'url', placeholder: HTTPS },
  },
  [JobApplyMethod.Email]: {
    label: applyValueMessages.email,
    input: { inputMode: 'email', autoComplete: 'email' },
  },
  [JobApplyMethod.Phone]: {
    label: applyValueMessages.phone,
    input: { inputMode: 'tel', autoComplete: 'tel' },
  },
};

/** How people apply to a job, and where. */
export function ApplyMethodField({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { values, setFieldValue, setFieldTouched, validateForm } = useFormikContext<JobPost>();
  const { applyMethods } = useJobFormOptions();
  const { applyMethodType: method, applyMethodValue: value } = values;
  const { label, input } = ways[method];

  // The choice itself was checked together with what was typed for the way before.
  const checkAgain = useEffectEvent(() => void validateForm());
  useEffect(() => {
    if (method) checkAgain();
  }, [method]);

  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h6" component="h2" testId={`${testId}Title`}>
        {formatMessage(messages.howPeopleWillApply)}
      </Text>
      <ModalFormFieldSelection
        fieldName={JobPostKeys.ApplyMethodType}
        title={formatMessage(formLabels.applyMethod)}
        options={applyMethods}
        variant="small"
        onChange={() => {
          setFieldValue(JobPostKeys.ApplyMethodValue, '', false);
          // The field for the new way is another one: nobody has passed over it yet.
          setFieldTouched(JobPostKeys.ApplyMethodValue, false, false);
        }}
      />
      <Divider />
      <JobTextField
        name={JobPostKeys.ApplyMethodValue}
        label={formatMessage(label)}
        InputProps={{
          autoCapitalize: 'none',
          autoCorrect: false,
          ...input,
          onBlur: () => {
            if (method === JobApplyMethod.Website)
              setFieldValue(JobPostKeys.ApplyMethodValue, addWebsitePrefix(value));
          },
        }}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2) } }));
