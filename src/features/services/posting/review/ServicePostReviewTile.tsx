import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useGetServicesFormData } from '../form/useGetServicesFormData';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { postServicePurchaseMessages as messages } from './review.messages';
import { useQuoteRateLabel } from './useQuoteRateLabel';

const oneDecimal = { minimumFractionDigits: 1, maximumFractionDigits: 1 };

/** The service as customers will see it in a list. */
export function ServicePostReviewTile({ testId }: { testId?: string }) {
  const { formatMessage, formatNumber } = useIntl();
  const styles = useStyles();
  const { values } = useFormikContext<ServicePostFormValues>();
  const { serviceCategoryOptions } = useGetServicesFormData();
  const pricing = useQuoteRateLabel(values);
  const category = serviceCategoryOptions?.find(({ id }) => id === values.categoryId);
  return (
    <Box cx={styles.root} testId={testId}>
      <Avatar
        size={96}
        variant="userSmall"
        src={values.profilePhoto}
        alt={formatMessage(messages.avatarAlt)}
      />
      <Box cx={styles.facts}>
        <Text component="h2" variant="h5" numberOfLines={2}>
          {values.businessName}
        </Text>
        {values.rating ? (
          <Box cx={styles.rating}>
            <Text variant="secondaryBody1">{formatNumber(values.rating, oneDecimal)}</Text>
            <Ratings rating={values.rating} total={values.numReviews} size={12} />
          </Box>
        ) : null}
        <Text>{pricing}</Text>
        <Text variant="secondaryBody2" color="secondary">
          {category?.label}
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  facts: { flex: 1, gap: spacing(0.5) },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
