/** The link service's hosts. */
const ofLinkService = [
  'BRANCH_ALTERNATE_LINK',
  'BRANCH_PRIMARY_DOMAIN',
  'BRANCH_PRIMARY_DOMAIN_WITH_APP_SUBDOMAIN',
  'BRANCH_PRIMARY_LINK',
  'BRANCH_SHORT_DOMAIN',
  'BRANCH_CTD_1',
  'BRANCH_CTD_2',
];

/** The website of the build's own environment: on older Androids one host that doesn't know the app bars them all. */
const websites = { development: 'WEBSITE_DEV', staging: 'WEBSITE_STG', prodbeta: 'WEBSITE_PRODBETA' };

/**
 * The hosts whose links open the app instead of the browser. Each of them must name the app itself, in
 * /.well-known/assetlinks.json for Android and in /.well-known/apple-app-site-association for iPhones.
 */
module.exports = (buildValues) => {
  const website = buildValues[websites[buildValues.BACKEND_SERVER_TYPE] ?? 'WEBSITE'];
  const [, websiteHost] = /^https:\/\/([^/:]+)/.exec(website) ?? [];
  const hosts = [websiteHost, ...ofLinkService.map((name) => buildValues[name])];
  return [...new Set(hosts.filter(Boolean))];
};
