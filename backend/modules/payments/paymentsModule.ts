import { invalidInput } from '../../errors';
import type { BackendModule } from '../../module';
import { describeAccount, describeHistory, describePayment, listInfoNeeded } from './accountAnswers';
import { addCard, addDepositMethod, addWallet, requireMethod } from './addMethods';
import { paymentMethods } from './paymentMethods';
import { payouts } from './payouts';
import { receiptPage, trackingPage } from './receiptPage';
import { removeMethod } from './removeMethod';

/** How people pay and are paid, who they are, and what was paid. */
export const paymentsModule: BackendModule = {
  name: 'payments',
  routes: [receiptPage, trackingPage],
  resolvers: {
    Query: {
      fetchPaymentMethods: (_, __, { world, requireUser }) => paymentMethods(world).of(requireUser().id),
      paymentAccount: (_, __, context) => describeAccount(context),
      paymentHistory: (_, __, context) => describeHistory(context),
      paymentDetail: (_, { paymentId }, context) => describePayment(paymentId, context),
    },
    Mutation: {
      addPaymentMethod: (_, { token, multifactorHeaderInfo }, context) =>
        addCard(token, multifactorHeaderInfo, context),
      addVirtualWallet: (_, { walletType }, context) => addWallet(walletType, context),
      addDepositMethod: (_, { data: { token, multifactorHeaderInfo } }, context) => {
        const { type } = addDepositMethod(token, multifactorHeaderInfo, context);
        return { depositMethod: { type, supportsInstantPayouts: type === 'card' } };
      },
      setDefaultPaymentMethod: (_, { paymentMethodUUID }, context) => {
        const { uuid } = requireMethod(paymentMethodUUID, context);
        paymentMethods(context.world).setDefault(context.requireUser().id, uuid);
        return true;
      },
      removePaymentMethod: (_, { paymentMethodUUID }, context) => {
        removeMethod(paymentMethodUUID, context);
        return true;
      },
      instantPayout: (_, { enabled }, { world, requireUser }) => {
        payouts(world).change(requireUser().id, { isInstant: enabled });
        return { optInToInstantPayouts: enabled };
      },
      kyc: (_, { token, kycType }, { world, requireUser }) => {
        const { id } = requireUser();
        const { identitySteps } = payouts(world).of(id);
        if (!token.startsWith('tok_identity_') || !kycType) {
          throw invalidInput('We couldn’t read these details. Please enter them again.');
        }
        const open = identitySteps.filter((step) => step !== kycType);
        payouts(world).change(id, { identitySteps: open });
        return listInfoNeeded(open);
      },
    },
  },
};
