import type { BackendModule } from '../../module';
import { changeEmail, newEmailPage } from './changeEmail';
import { secondFactor, sendToMailbox, sendToPhone } from './secondFactor';

/** Confirming and changing the address of an account, and the code that a change may take. */
export const emailAddressesModule: BackendModule = {
  name: 'email-addresses',
  routes: [newEmailPage],
  settings: [secondFactor],
  resolvers: {
    Mutation: {
      changeEmail: (_, { email, multifactorHeaderInfo }, context) => {
        changeEmail(context, email, multifactorHeaderInfo);
        return true;
      },
      generateMultifactorChallenge: (_, __, context) => sendToPhone(context),
      generateEmailMultifactorChallenge: (_, { phoneNumber }, context) => sendToMailbox(context, phoneNumber),
    },
  },
};
