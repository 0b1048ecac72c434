import { getExperimentationEnvironment, getGraphQLUrl, getWebsiteUrl } from './environment';

jest.mock('@/platform/bundle/buildConfig', () => ({
  Config: {
    GRAPHQL_URL_DEV_AND: 'https://dev-android.test/graphql',
    GRAPHQL_URL_DEV_IOS: 'https://dev-ios.test/graphql',
    GRAPHQL_URL_STG: 'https://stg.test/graphql',
    GRAPHQL_URL_PRODBETA: 'https://beta.test/graphql',
    GRAPHQL_URL: 'https://prod.test/graphql',
    WEBSITE_DEV: 'https://dev.test',
    WEBSITE_STG: 'https://stg.test',
    WEBSITE_PRODBETA: 'https://beta.test',
    WEBSITE: 'https://prod.test',
  },
}));

test.each([
  ['development', 'dev-android', 'dev', 'development'],
  ['staging', 'stg', 'stg', 'staging'],
  ['prodbeta', 'beta', 'beta', 'production'],
  ['production', 'prod', 'prod', 'production'],
  ['of an older install', 'prod', 'prod', 'production'],
])('the environment "%s" has its own endpoints', (environment, graphQL, website, experiments) => {
  expect(getGraphQLUrl(environment)).toBe(`https://${graphQL}.test/graphql`);
  expect(getWebsiteUrl(environment)).toBe(`https://${website}.test`);
  expect(getExperimentationEnvironment(environment)).toBe(experiments);
});
