import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { Divider } from '@/kit/core/Divider';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogForm } from '@/kit/core/dialog/DialogForm';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { SwitchField } from '@/kit/core/form/ChoiceFields';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { ChevronLeftOutlinedLeft } from '@/kit/core/icons/ChevronLeftOutlinedLeft';
import { ExperimentationDetailVariations } from './ExperimentationDetailVariations';
import type { Experiment, ForcedExperiment } from './experiment';
import { experimentationMessages as messages } from './experimentation.messages';
import { useForcedExperimentValidation } from './useForcedExperimentValidation';

interface ExperimentationDetailProps {
  experiment: Experiment;
  onSubmit: (values: ForcedExperiment) => void;
  onClose: () => void;
  testId?: string;
}

export function ExperimentationDetail({ experiment, onSubmit, onClose, testId }: ExperimentationDetailProps) {
  const { formatMessage } = useIntl();
  const { key, enabled = false, variations } = experiment;
  const selectedVariationKey = variations.findLast(({ selected }) => selected)?.key ?? '';
  return (
    <Formik<ForcedExperiment>
      initialValues={{ enabled, variation: selectedVariationKey, experimentKey: key }}
      validationSchema={useForcedExperimentValidation()}
      onSubmit={onSubmit}
    >
      {({ isValid, dirty, isSubmitting }) => (
        <DialogForm testId={testId}>
          <DialogHeader
            title={key}
            DialogTitleProps={{ id: 'experimentation', TextProps: { noWrap: true } }}
            backAction={{ onClick: onClose, icon: ChevronLeftOutlinedLeft }}
            testId={testId && `${testId}DialogHeader`}
          />
          <DialogContent scrollable>
            <SwitchField
              id="enabled"
              name="enabled"
              label={formatMessage(messages.enable)}
              testId={testId && `${testId}Switch`}
            />
            <Divider />
            <ExperimentationDetailVariations variations={variations} />
          </DialogContent>
          <DialogActions>
            <SubmitButton
              fullWidth
              disabled={!isValid || !dirty || isSubmitting}
              testId={testId && `${testId}ApplyButton`}
            >
              {formatMessage(messages.apply)}
            </SubmitButton>
          </DialogActions>
        </DialogForm>
      )}
    </Formik>
  );
}
