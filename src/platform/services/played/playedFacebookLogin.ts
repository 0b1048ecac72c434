import type { FacebookLogin } from '../signInFacebook';
import { askProvider } from './signInProvider';

let granted: readonly string[] = [];

export const playedFacebookLogin: FacebookLogin = {
  initialize: async () => {},

  async login({ scope, nonce }) {
    const outcome = await askProvider('Facebook', { scope, state: nonce });
    if (outcome.status === 'failed') throw new Error('Facebook could not sign you in');
    return outcome.status === 'accepted' ? { token: outcome.proof } : { isCancelled: true };
  },

  async requestPermissions(permissions, report) {
    const outcome = await askProvider('Facebook', { scope: permissions });
    if (outcome.status === 'failed') throw new Error('Facebook could not sign you in');
    if (outcome.status === 'cancelled') {
      report({ isCancelled: true, declinedPermissions: [] });
      return { accessToken: '' };
    }
    const accessToken = outcome.proof;
    const declinedPermissions: readonly string[] = outcome.email
      ? []
      : permissions.filter((name) => name === 'email');
    granted = permissions.filter((name) => !declinedPermissions.includes(name));
    report({ isCancelled: false, declinedPermissions, accessToken });
    return { accessToken };
  },

  graphRequest: async () => ({
    data: granted.map((permission) => ({ permission, status: 'granted' })),
  }),
};
