/** The help centre signs people in through the website, which then sends them on to this path. */
export const getHelpCenterUrl = (websiteUrl: string, path = '') =>
  `${websiteUrl}/support/sso?return_to=/hc/en-us${path}`;
