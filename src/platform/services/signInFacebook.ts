import { absentService } from './absentService';
import { connectionTo } from './connectionTo';

interface Cancelled {
  isCancelled: true;
}

/** On iPhones an identity token, elsewhere an access token. */
interface LoggedIn {
  token: string;
}

export type FacebookResponse = Cancelled | LoggedIn;

export interface PermissionOutcome {
  isCancelled: boolean;
  declinedPermissions: readonly string[];
  accessToken?: string | null;
}

interface GrantedPermission {
  permission: string;
  status: string;
}

export interface FacebookLogin {
  /** To be called before people sign in. */
  initialize(): Promise<void>;
  /** The token is bound to the nonce. */
  login(request: { scope: readonly string[]; nonce: string }): Promise<FacebookResponse>;
  /** The report comes first: people can sign in and still decline some of what was asked for. */
  requestPermissions(
    permissions: readonly string[],
    report: (outcome: PermissionOutcome) => void,
  ): Promise<{ accessToken: string }>;
  /** Asks the Graph API. */
  graphRequest(path: '/me/permissions'): Promise<{ data: readonly GrantedPermission[] }>;
}

const connection = connectionTo('facebook');

const load: () => Promise<FacebookLogin> = {
  vendor: async () => (await import('./vendors/facebookLogin')).vendorsFacebookLogin,
  played: async () => (await import('./played/playedFacebookLogin')).playedFacebookLogin,
  none: absentService('Facebook Login'),
}[connection];

/** Facebook Login. */
export const facebookLogin = {
  isAvailable: connection !== 'none',
  /** Loads nothing where there is nothing to get ready. */
  initialize: async () => {
    if (connection === 'vendor') await (await load()).initialize();
  },
  login: async (request) => (await load()).login(request),
  requestPermissions: async (permissions, report) => (await load()).requestPermissions(permissions, report),
  graphRequest: async (path) => (await load()).graphRequest(path),
  isCancelledResponse: (response: FacebookResponse): response is Cancelled => 'isCancelled' in response,
} satisfies FacebookLogin & Record<string, unknown>;
