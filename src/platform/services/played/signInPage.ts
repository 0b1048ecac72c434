import { browserTab } from '../../other-apps/browserTab';

/** Shows a provider's page over the app, until the person is back. */
export const showSignInPage = (url: string): Promise<void> => browserTab.open(url);
