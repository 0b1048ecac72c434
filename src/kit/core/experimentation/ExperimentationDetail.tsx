import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { Divider } from '../Divider';
import { DialogActions } from '../dialog/DialogActions';
import { DialogContent } from '../dialog/DialogContent';
import { DialogForm } from '../dialog/DialogForm';
import { DialogHeader } from '../dialog/DialogHeader';
import { SwitchField } from '../form/ChoiceFields';
import { SubmitButton } from '../form/SubmitButton';
import { ChevronLeftOutlinedLeft } from '../icons/ChevronLeftOutlinedLeft';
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
