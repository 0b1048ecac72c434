import { Config } from '@/platform/bundle/buildConfig';

const appHost = Config.APP_HOST;
const { BRANCH_PRIMARY_DOMAIN, BRANCH_PRIMARY_DOMAIN_WITH_APP_SUBDOMAIN } = Config;

const appSchemeHosts = [appHost, BRANCH_PRIMARY_DOMAIN, BRANCH_PRIMARY_DOMAIN_WITH_APP_SUBDOMAIN];

const webHosts = [
  Config.BRANCH_ALTERNATE_LINK,
  BRANCH_PRIMARY_DOMAIN,
  BRANCH_PRIMARY_DOMAIN_WITH_APP_SUBDOMAIN,
  Config.BRANCH_PRIMARY_LINK,
  Config.BRANCH_SHORT_DOMAIN,
  Config.BRANCH_CTD_1,
  Config.BRANCH_CTD_2,
];

/** Beginnings of the addresses that belong to the app; what follows is the path. The first that fits counts. */
export const linkPrefixes: string[] = [
  'ldapp://',
  ...appSchemeHosts.filter(Boolean).map((host) => `rivurederu://${host}/`),
  'rivurederu://',
  ...webHosts.filter(Boolean).map((host) => `https://${host}`),
  '/',
];
