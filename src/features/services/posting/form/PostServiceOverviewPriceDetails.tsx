import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { FormLabel } from '@/kit/core/form/FormLabel';
import { ModalFormFieldSelection } from '@/kit/core/form/ModalFormFieldSelection';
import { ToggleButton } from '@/kit/core/form/ToggleButton';
import { ToggleButtonGroup } from '@/kit/core/form/ToggleButtonGroup';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePostServiceContext } from '../PostServiceContext';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { ServicePostKeys, ServicePricing } from '../ServicePostKeys';
import { muted } from './muted';
import { postServiceOverviewMessages as messages } from './overview.messages';
import { ServiceTextField } from './ServiceTextField';
import { useGetServicesFormData } from './useGetServicesFormData';

const TEST_ID = 'PostServiceOverviewScreenPriceDetails';
const money = { inputMode: 'decimal', placeholder: '$' } as const;

/** One price to start from, or the lowest and the highest, and what they are for. */
export function PostServiceOverviewPriceDetails() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { values, setValues } = useFormikContext<ServicePostFormValues>();
  const { assignRef } = usePostServiceContext();
  const { serviceQuoteRateOptions, error, refetch } = useGetServicesFormData();
  const isRange = values.pricing === ServicePricing.Range;

  const choose = (pricing: string) =>
    setValues(
      pricing === ServicePricing.Range
        ? { ...values, pricing }
        : { ...values, pricing: ServicePricing.Fixed, quoteMaxCents: undefined },
    );

  return (
    <Box cx={styles.root} testId={TEST_ID}>
      <Box cx={styles.heading}>
        <Text component="h2" variant="primaryBody1">
          {formatMessage(messages.servicePricingDetails, { Muted: muted })}
        </Text>
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(messages.servicePricingDetailsDescription)}
        </Text>
      </Box>
      <Box cx={styles.heading}>
        <FormLabel>{formatMessage(messages.servicePricing)}</FormLabel>
        <ToggleButtonGroup
          aria-label={formatMessage(messages.servicePricing)}
          name={ServicePostKeys.Pricing}
          value={values.pricing}
          onChange={(_, pricing) => void choose(pricing)}
          testId={`${TEST_ID}Pricing`}
        >
          <ToggleButton value={ServicePricing.Fixed} testId={`${TEST_ID}PricingStartingPrice`}>
            {formatMessage(messages.serviceStartingPrice)}
          </ToggleButton>
          <ToggleButton value={ServicePricing.Range} testId={`${TEST_ID}PricingRange`}>
            {formatMessage(messages.serviceRange)}
          </ToggleButton>
        </ToggleButtonGroup>
      </Box>
      <Box cx={styles.prices}>
        <ServiceTextField
          name={ServicePostKeys.QuoteMinCents}
          label={formatMessage(isRange ? messages.serviceMinPrice : messages.serviceStartingPrice)}
          InputProps={money}
          cx={styles.price}
        />
        {isRange && (
          <ServiceTextField
            name={ServicePostKeys.QuoteMaxCents}
            label={formatMessage(messages.serviceMaxPrice)}
            InputProps={money}
            cx={styles.price}
          />
        )}
      </Box>
      <ModalFormFieldSelection
        ref={assignRef(ServicePostKeys.QuoteRate)}
        fieldName={ServicePostKeys.QuoteRate}
        title={formatMessage(messages.serviceQuoteRate)}
        options={serviceQuoteRateOptions}
        error={error}
        onRetry={refetch}
        variant="small"
        testId={`${TEST_ID}QuoteRate`}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  heading: { gap: spacing(0.5) },
  prices: { flexDirection: 'row', gap: spacing(2) },
  price: { flex: 1 },
}));
