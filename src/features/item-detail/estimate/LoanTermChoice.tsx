import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Radio } from '@/kit/core/form/Choice';
import { FormLabel } from '@/kit/core/form/FormLabel';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { Text } from '@/kit/core/Text';
import { LDFlexibleRowContainer } from '@/kit/native/row/LDFlexibleRowContainer';
import { estimateMessages as messages } from './estimate.messages';

const TERMS = [24, 36, 48, 60, 72];
const TERM_FLEX_ROW_HEIGHT = 56;

interface LoanTermChoiceProps {
  /** Loan term in months. */
  value: number;
  /** Called only when the loan term changes. */
  onChange: (months: number) => void;
}

export function LoanTermChoice({ value, onChange }: LoanTermChoiceProps) {
  const { formatMessage } = useIntl();
  return (
    <Box>
      <FormLabel tooltip={formatMessage(messages.termHint)}>{formatMessage(messages.term)}</FormLabel>
      <RadioGroup
        aria-label={formatMessage(messages.term)}
        value={String(value)}
        onChange={(_, months) => {
          if (Number(months) !== value) onChange(Number(months));
        }}
      >
        <LDFlexibleRowContainer skipFirstSeparator extendMargin>
          {TERMS.map((months) => (
            <Radio
              key={months}
              value={String(months)}
              cx={{
                height: TERM_FLEX_ROW_HEIGHT,
                flexDirection: 'row-reverse',
                justifyContent: 'space-between',
              }}
            >
              <Text>{`${months} ${formatMessage(messages.months)}`}</Text>
            </Radio>
          ))}
        </LDFlexibleRowContainer>
      </RadioGroup>
    </Box>
  );
}
