import { askProvider } from './signInProvider';

interface Cancelled {
  isCancelled: true;
}

/** On iPhones an identity token, elsewhere an access token. */
interface LoggedIn {
  token: string;
}

type FacebookResponse = Cancelled | LoggedIn;

export interface PermissionOutcome {
  isCancelled: boolean;
  declinedPermissions: readonly string[];
  accessToken?: string | null;
}

interface GrantedPermission {
  permission: string;
  status: string;
}

let granted: readonly string[] = [];

/** Facebook Login. */
export const facebookLogin = {
  /** The token is bound to the nonce. */
  async login({ scope, nonce }: { scope: readonly string[]; nonce: string }): Promise<FacebookResponse> {
    const outcome = await askProvider('Facebook', { scope, state: nonce });
    if (outcome.status === 'failed') throw new Error('Facebook could not sign you in');
    return outcome.status === 'accepted' ? { token: outcome.proof } : { isCancelled: true };
  },
  /** The report comes first: people can sign in and still decline some of what was asked for. */
  async requestPermissions(
    permissions: readonly string[],
    report: (outcome: PermissionOutcome) => void,
  ): Promise<{ accessToken: string }> {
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
  /** Asks the Graph API; of its paths only this one is played. */
  graphRequest: async (_path: '/me/permissions'): Promise<{ data: readonly GrantedPermission[] }> => ({
    data: granted.map((permission) => ({ permission, status: 'granted' })),
  }),
  isCancelledResponse: (response: FacebookResponse): response is Cancelled => 'isCancelled' in response,
};
