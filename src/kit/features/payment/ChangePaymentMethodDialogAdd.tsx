import { use } from 'react';
import { useIntl } from 'react-intl';
import { type AddedCard, AddPaymentMethodForm } from './AddPaymentMethodForm';
import { ChangePaymentMethodDialogContainer } from './ChangePaymentMethodDialogContainer';
import { ChangePaymentMethodDialogContext, pages } from './ChangePaymentMethodDialogContext';
import { changePaymentMethodMessages as messages } from './changePaymentMethod.messages';

export interface ChangePaymentMethodDialogAddProps {
  /** Adds the card. The page closes once it has resolved. */
  onAdd: (card: AddedCard) => Promise<unknown>;
  onLearnMore: () => void;
  testId?: string;
}

/** The form for another card. */
export function ChangePaymentMethodDialogAdd({
  onAdd,
  onLearnMore,
  testId,
}: ChangePaymentMethodDialogAddProps) {
  const { formatMessage } = useIntl();
  const { setCurrentPage, onClose } = use(ChangePaymentMethodDialogContext);
  const showList = () => setCurrentPage(pages.PAYMENT_METHOD_LIST);
  return (
    <ChangePaymentMethodDialogContainer
      title={formatMessage(messages.addTitle)}
      onBack={showList}
      onClose={onClose}
      scrollable
      testId={testId && `${testId}Add`}
    >
      <AddPaymentMethodForm
        onLearnMore={onLearnMore}
        onSubmit={async (card) => {
          await onAdd(card);
          showList();
        }}
      />
    </ChangePaymentMethodDialogContainer>
  );
}
