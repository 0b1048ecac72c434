import {
  AccessToken,
  AuthenticationToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import { OS } from '../../device/os';
import type { FacebookLogin } from '../signInFacebook';

/** iPhones prove who somebody is and nothing else: such a token needs no permission to track. */
const findToken = async () =>
  OS === 'ios'
    ? (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken
    : (await AccessToken.getCurrentAccessToken())?.accessToken;

export const vendorsFacebookLogin: FacebookLogin = {
  initialize: async () => Settings.initializeSDK(),

  async login({ scope, nonce }) {
    // Android refuses another account as long as one is signed in.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions([...scope], 'limited', nonce);
    if (isCancelled) return { isCancelled: true };
    const token = await findToken();
    if (!token) throw new Error('Facebook gave no token');
    return { token };
  },

  async requestPermissions(permissions, report) {
    const answer = await LoginManager.logInWithPermissions([...permissions]);
    const { isCancelled, declinedPermissions = [] } = answer;
    const { accessToken = '' } = (isCancelled ? undefined : await AccessToken.getCurrentAccessToken()) ?? {};
    report({ isCancelled, declinedPermissions, accessToken });
    return { accessToken };
  },

  graphRequest: (path) =>
    new Promise((resolve, reject) => {
      const request = new GraphRequest(path, undefined, (error, result) =>
        error
          ? reject(Object.assign(new Error('Facebook refused the request'), error))
          : resolve(result as never),
      );
      new GraphRequestManager().addRequest(request).start();
    }),
};
