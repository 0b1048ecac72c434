import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { refreshPaymentMethods } from '@/domain/payments/refreshPaymentMethods';
import { useAction } from '@/frame/useAction';
import { useActionSheet } from '@/frame/useActionSheet';
import {
  useRemovePaymentMethodMutation,
  useSetDefaultPaymentMethodMutation,
} from '@/graphql/generated/payments';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { PaymentMethod } from '@/navigation/routes/payments';
import { paymentAccountMessages as messages } from './paymentAccount.messages';

const isCard = ({ type }: PaymentMethod) => type === 'card';

/** A wallet that pays already offers nothing: the phone takes it away when it can't pay any more. */
export const isManageable = (method: PaymentMethod) => isCard(method) || !method.default;

/** What can be done with a card or wallet: let it pay unless another is chosen, and delete it. */
export function usePaymentMethodActions() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { show } = useActionSheet();
  const { startLoading, stopLoading } = useLoadingState();
  const [setDefault] = useSetDefaultPaymentMethodMutation();
  const [remove] = useRemovePaymentMethodMutation();

  const { run: change } = useAction(async (send: typeof setDefault | typeof remove, id: string) => {
    startLoading();
    try {
      await send({ variables: { id } });
      await refreshPaymentMethods(client);
    } finally {
      stopLoading();
    }
  });

  const confirmRemoval = (id: string) =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: formatMessage(messages.deleteTitle),
      body: formatMessage(messages.deleteBody),
      affirmText: formatMessage(commonActions.delete),
      rejectText: formatMessage(commonActions.cancel),
      onAffirm: () => change(remove, id),
    });

  return (method: PaymentMethod) => {
    const id = method.uuid ?? '';
    const choices = [
      !method.default && { label: messages.setDefault, run: () => change(setDefault, id) },
      isCard(method) && { label: commonActions.delete, run: () => confirmRemoval(id) },
      { label: commonActions.cancel, run: () => undefined },
    ].filter((choice) => choice !== false);
    show(
      {
        options: choices.map(({ label }) => formatMessage(label)),
        destructiveButtonIndex: isCard(method) ? choices.length - 2 : undefined,
        cancelButtonIndex: choices.length - 1,
      },
      (index) => choices[index]?.run(),
    );
  };
}
