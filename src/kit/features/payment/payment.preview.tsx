import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { ProfileImageUpload } from '../account/ProfileImageUpload';
import { AddPaymentMethodButton } from './AddPaymentMethodButton';
import { AddPaymentMethodDialog } from './AddPaymentMethodDialog';
import { ChangePaymentMethodDialog } from './ChangePaymentMethodDialog';
import type { PaymentCardRecord } from './PaymentMethodItem';
import { PaymentMethodListItem } from './PaymentMethodListItem';
import { StripeProvider } from './StripeProvider';

const visa: PaymentCardRecord = { id: '1', brand: 'visa', lastFour: '4242', isDefault: true };
const amex: PaymentCardRecord = { id: '2', brand: 'amex', lastFour: '0005' };
const ignore = () => undefined;
const CHANGE = 'Change payment method';

function Dialogs() {
  const [opened, setOpened] = useState<'add' | 'change'>();
  const [cards, setCards] = useState([visa, amex]);
  const close = () => setOpened(undefined);
  return (
    <>
      <AddPaymentMethodButton onClick={() => setOpened('add')} />
      <Button onClick={() => setOpened('change')}>{CHANGE}</Button>
      <AddPaymentMethodDialog
        open={opened === 'add'}
        onClose={close}
        onLearnMore={ignore}
        onSubmit={async () => close()}
      />
      <ChangePaymentMethodDialog
        open={opened === 'change'}
        onClose={close}
        cards={cards}
        onUseCard={close}
        onLearnMore={ignore}
        onAdd={async ({ token }) =>
          setCards([...cards, { id: token, brand: 'unknown', lastFour: '0000', isSelected: true }])
        }
      />
    </>
  );
}

export const preview = {
  title: 'Payment methods',
  Component: () => (
    <StripeProvider apiKey="preview" onError={ignore}>
      <PaymentMethodListItem card={visa} onSetAsDefault={ignore} onDelete={ignore} />
      <PaymentMethodListItem card={amex} onSetAsDefault={ignore} onDelete={ignore} />
      <Dialogs />
      <ProfileImageUpload onSelect={ignore} />
      <ProfileImageUpload variant="employer" loading onSelect={ignore} />
    </StripeProvider>
  ),
};
