import { APP_AUTHORITY } from '@/config/environment';
import { Config } from '@/platform/bundle/buildConfig';
import { getDomain } from './domains';

const websites = [
  ...APP_AUTHORITY,
  Config.WEBSITE,
  Config.WEBSITE_PRODBETA,
  Config.WEBSITE_STG,
  Config.WEBSITE_DEV,
  Config.LOCAL_BACKEND_URL,
];

/** The marketplace's own registrable domains. */
export const internalLindoraHostNames: readonly string[] = websites.flatMap(
  (website) => (website && getDomain(website)) || [],
);
