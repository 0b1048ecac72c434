import { useField } from 'formik';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { FilterSelection } from '@/kit/core/filter/FilterSelection';
import { FormField } from '@/kit/core/form/FormField';
import { Spinner } from '@/kit/core/Spinner';
import { LocalEventPostKeys } from '../form/eventPost';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { findDefault, toSelectionOptions } from './eventOptions';
import { overviewMessages as messages } from './overview.messages';

const NAME = LocalEventPostKeys.Audiences;

export function LocalEventAudienceField() {
  const { formatMessage } = useIntl();
  const { assignRef, options } = useLocalEventPostFlow();
  const [{ value }, { error }, { setValue }] = useField<string>(NAME);
  const audiences = toSelectionOptions(options?.audienceOptions);

  const chooseDefault = useEffectEvent(() => {
    const usual = findDefault(options?.audienceOptions) ?? audiences[0]?.value;
    if (usual && !audiences.some((audience) => audience.value === value)) setValue(usual);
  });
  useEffect(() => chooseDefault(), [options]);

  return (
    <FormField
      ref={assignRef(NAME)}
      id={NAME}
      label={formatMessage(messages.agesWelcome)}
      error={options && error}
    >
      {options ? (
        <FilterSelection
          name={NAME}
          options={audiences}
          value={audiences.filter((audience) => audience.value === value)}
          onChange={([chosen]) => {
            if (chosen) setValue(chosen.value);
          }}
        />
      ) : (
        <Spinner size={22} />
      )}
    </FormField>
  );
}
