import { use, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ChangePaymentMethodDialogContainer, TITLE_ID } from './ChangePaymentMethodDialogContainer';
import { ChangePaymentMethodDialogContext, pages } from './ChangePaymentMethodDialogContext';
import { changePaymentMethodMessages as messages } from './changePaymentMethod.messages';
import { type PaymentCardRecord, PaymentMethodItem } from './PaymentMethodItem';

export interface ChangePaymentMethodDialogListProps {
  cards: readonly PaymentCardRecord[];
  onUseCard: (id: string | undefined) => void;
  testId?: string;
}

const findFirst = (cards: readonly PaymentCardRecord[]) =>
  cards.find(({ isSelected }) => isSelected)?.id || cards.find(({ isDefault }) => isDefault)?.id;

/** The stored cards, of which one is chosen. */
export function ChangePaymentMethodDialogList({
  cards,
  onUseCard,
  testId,
}: ChangePaymentMethodDialogListProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { setCurrentPage, onClose } = use(ChangePaymentMethodDialogContext);
  const [selectedId, setSelectedId] = useState(() => findFirst(cards));
  return (
    <ChangePaymentMethodDialogContainer
      title={formatMessage(messages.title)}
      onClose={onClose}
      scrollable
      testId={testId && `${testId}List`}
      actions={
        <Button
          variant="primary"
          fullWidth
          disabled={cards.length === 0}
          onClick={() => onUseCard(selectedId)}
        >
          {formatMessage(messages.useCard)}
        </Button>
      }
    >
      <RadioGroup
        name="paymentMethods"
        aria-labelledby={TITLE_ID}
        value={selectedId}
        onChange={(_, id) => setSelectedId(id)}
      >
        {cards.map((card) => (
          <Box key={card.id} testId={testId && `${testId}-Radio-${card.id}`}>
            <Radio value={card.id} cx={styles.row}>
              <PaymentMethodItem card={card} defaultString={formatMessage(messages.default)} />
            </Radio>
            <Divider />
          </Box>
        ))}
      </RadioGroup>
      <Box>
        <ButtonBase cx={[styles.row, styles.add]} onClick={() => setCurrentPage(pages.ADD_PAYMENT_METHOD)}>
          <Text>{formatMessage(messages.add)}</Text>
          <ChevronRightOutlinedRight />
        </ButtonBase>
        <Divider />
      </Box>
    </ChangePaymentMethodDialogContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { gap: spacing(1), paddingVertical: spacing(2) },
  add: { flexDirection: 'row', justifyContent: 'space-between' },
}));
