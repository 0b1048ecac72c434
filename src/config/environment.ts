import { Config } from '@/platform/bundle/buildConfig';
import { OS } from '@/platform/device/os';

/** The environment in use is held in the store; state/environment reads it. */
export enum Environment {
  Development = 'development',
  Staging = 'staging',
  ProdBeta = 'prodbeta',
  Production = 'production',
}

/** Web hosts that the router treats as the app's own: production, staging, integration. */
export const APP_AUTHORITY = (Config.APP_AUTHORITY ?? '').split(',').filter(Boolean);

const graphQLAt = (localBackend: string | undefined) => (localBackend ? `${localBackend}/graphql` : '');

/** Values that this build doesn't know, say from an older install, mean production. */
export function getGraphQLUrl(environment: string): string {
  switch (environment) {
    case Environment.Development:
      return (
        (OS === 'android' ? Config.GRAPHQL_URL_DEV_AND : Config.GRAPHQL_URL_DEV_IOS) ??
        graphQLAt(Config.LOCAL_BACKEND_URL)
      );
    case Environment.Staging:
      return Config.GRAPHQL_URL_STG ?? graphQLAt(Config.LOCAL_STAGING_URL);
    case Environment.ProdBeta:
      return Config.GRAPHQL_URL_PRODBETA ?? '';
    default:
      return Config.GRAPHQL_URL ?? '';
  }
}

/** A base address: callers compare others with it and append paths to it. */
export function getWebsiteUrl(environment: string): string {
  switch (environment) {
    case Environment.Development:
      return Config.WEBSITE_DEV ?? Config.LOCAL_BACKEND_URL ?? '';
    case Environment.Staging:
      return Config.WEBSITE_STG ?? Config.LOCAL_STAGING_URL ?? '';
    case Environment.ProdBeta:
      return Config.WEBSITE_PRODBETA ?? '';
    default:
      return Config.WEBSITE ?? '';
  }
}

/** The experimentation service has three tiers and counts the beta as production. */
export function getExperimentationEnvironment(environment: string): string {
  return environment === Environment.Development || environment === Environment.Staging
    ? environment
    : Environment.Production;
}
