import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { unformatNumber } from '@/config/format/numbers';
import { WageType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { FormField } from '@/kit/core/form/FormField';
import { ModalFormFieldSelection } from '@/kit/core/form/ModalFormFieldSelection';
import { PriceField } from '@/kit/core/form/PriceField';
import { ToggleButton } from '@/kit/core/form/ToggleButton';
import { ToggleButtonGroup } from '@/kit/core/form/ToggleButtonGroup';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type JobPost, JobPostKeys } from '../JobPost';
import { useJobFormFields } from './JobFormFieldsContext';
import { formLabels, optionMessages } from './overview.messages';
import { useJobFormOptions } from './useJobFormOptions';

/** One amount or two, and what they are for. Pay can be left out: the chosen kind pressed again is none. */
export function PayFields() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { values, setValues } = useFormikContext<JobPost>();
  const assignRef = useJobFormFields();
  const { wageRates } = useJobFormOptions();
  const isRange = values.wageType === WageType.Range;

  function choose(pressed: string) {
    const wageType = Object.values(WageType).find((type) => type === pressed && type !== values.wageType);
    setValues({
      ...values,
      wageType,
      wageMinAmount: wageType ? values.wageMinAmount : '',
      wageMaxAmount: wageType === WageType.Range ? values.wageMaxAmount : '',
    });
  }

  return (
    <>
      <FormField label={formatMessage(formLabels.pay)} helpText={formatMessage(formLabels.payHelpText)}>
        <ToggleButtonGroup
          aria-label={formatMessage(formLabels.pay)}
          name={JobPostKeys.WageType}
          value={values.wageType}
          onChange={(_, wageType) => choose(wageType)}
        >
          <ToggleButton value={WageType.FixedAmount}>
            {formatMessage(optionMessages.fixedAmount)}
          </ToggleButton>
          <ToggleButton value={WageType.Range}>{formatMessage(optionMessages.range)}</ToggleButton>
        </ToggleButtonGroup>
      </FormField>
      {values.wageType && (
        <>
          <Box cx={styles.amounts}>
            <PriceField
              name={JobPostKeys.WageMinAmount}
              label={formatMessage(isRange ? formLabels.payMin : formLabels.payAmount)}
              variant="small"
              format={unformatNumber}
              InputProps={{ inputRef: assignRef(JobPostKeys.WageMinAmount), placeholder: '$' }}
              cx={styles.amount}
            />
            {isRange && (
              <PriceField
                name={JobPostKeys.WageMaxAmount}
                label={formatMessage(formLabels.payMax)}
                variant="small"
                format={unformatNumber}
                InputProps={{ inputRef: assignRef(JobPostKeys.WageMaxAmount), placeholder: '$' }}
                cx={styles.amount}
              />
            )}
          </Box>
          <ModalFormFieldSelection
            fieldName={JobPostKeys.WageRate}
            title={formatMessage(formLabels.payRate)}
            options={wageRates}
            variant="medium"
          />
        </>
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  amounts: { flexDirection: 'row', gap: spacing(2) },
  amount: { flex: 1 },
}));
