import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { TextInstance } from 'react-native';
import { Link, type LinkProps } from '@/kit/core/Link';
import { addPaymentMethodMessages as messages } from './addPaymentMethod.messages';

interface AddPaymentMethodButtonProps extends Pick<LinkProps, 'onClick' | 'cx' | 'testId'> {
  ref?: Ref<TextInstance>;
}

/** Leads to the form for a card. */
export function AddPaymentMethodButton({ cx, ...props }: AddPaymentMethodButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <Link {...props} variant="primaryBody1" cx={[{ textDecorationLine: 'none' }, cx]}>
      {formatMessage(messages.buttonLabel)}
    </Link>
  );
}
