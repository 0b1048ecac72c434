import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroupField } from '@/kit/core/form/ChoiceFields';
import { Text } from '@/kit/core/Text';
import type { ExperimentVariation, ForcedExperiment } from './experiment';
import { experimentationMessages as messages } from './experimentation.messages';

interface ExperimentationDetailVariationsProps {
  variations: readonly ExperimentVariation[];
}

/** Variations of an experiment; none to choose while it is switched off. */
export function ExperimentationDetailVariations({ variations }: ExperimentationDetailVariationsProps) {
  const { formatMessage } = useIntl();
  const { values, initialValues, setFieldValue } = useFormikContext<ForcedExperiment>();
  const { enabled } = values;
  const { variation } = initialValues;
  useEffect(() => {
    if (!enabled) setFieldValue('variation', variation);
  }, [enabled, variation, setFieldValue]);

  if (!enabled || variations.length === 0) return null;
  return (
    <RadioGroupField id="variation" name="variation" label={formatMessage(messages.variations)}>
      {variations.map(({ key }) => (
        <Radio key={key} value={key}>
          <Text noWrap cx={{ flexShrink: 1 }}>
            {key}
          </Text>
        </Radio>
      ))}
    </RadioGroupField>
  );
}
