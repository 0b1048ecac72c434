import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import { useLegalPages } from '@/domain/purchase/useLegalPages';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Checkbox } from '@/kit/core/form/Choice';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { EmployerLogo } from '@/kit/features/jobs/EmployerLogo';
import type { JobPost } from '../JobPost';
import { expiresMessage, postJobPurchaseMessages as messages, termsMessage } from './purchase.messages';

interface PurchaseSummaryProps {
  jobPost: JobPost;
  /** Day on which the post expires, without a time. */
  expirationDate: string | null;
  price: string;
  agreementChecked: boolean;
  showAgreementError: boolean;
  onAgreementChecked: (isChecked: boolean) => void;
  testId: string;
}

/** Summary of the purchase of a job post: the job, the price and the terms. */
export function PurchaseSummary({
  jobPost,
  expirationDate,
  price,
  agreementChecked,
  showAgreementError,
  onAgreementChecked,
  testId,
}: PurchaseSummaryProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { links } = useLegalPages();
  return (
    <>
      <Box cx={styles.job}>
        <EmployerLogo src={jobPost.image?.localUrl} size={64} testId={`${testId}.logo`} />
        <Box cx={styles.texts}>
          {expirationDate && (
            <Text variant="secondaryBody1">
              {formatMessage(expiresMessage, {
                expirationDate: LDDateFormatter.formatToMonthDayAndYear(readDay(expirationDate)),
              })}
            </Text>
          )}
          <Text color="secondary">{jobPost.title}</Text>
          <Text color="secondary">{jobPost.postCode}</Text>
        </Box>
      </Box>
      <Divider />
      <Box cx={styles.price}>
        <Text>{formatMessage(messages.jobListingPriceLabel)}</Text>
        <Text variant="primaryBody1">{price}</Text>
      </Box>
      <Divider />
      <Box cx={styles.agreement}>
        <Checkbox
          name="agreement"
          aria-label={formatMessage(messages.termsOfService)}
          checked={agreementChecked}
          onChange={(_, isChecked) => onAgreementChecked(isChecked)}
          testId={`${testId}.checkbox`}
        />
        <Text variant="secondaryBody2" cx={styles.texts}>
          {formatMessage(termsMessage, links)}
        </Text>
      </Box>
      <ErrorText variant="secondaryBody2">
        {showAgreementError && formatMessage(messages.agreementError)}
      </ErrorText>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  job: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flex: 1 },
  price: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  agreement: { flexDirection: 'row', gap: spacing(1.5) },
}));
