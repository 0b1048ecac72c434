import { Config } from '@/platform/bundle/buildConfig';

const TRACKING =
  'utm_source=paywall&utm_medium=landingpage&utm_campaign=upsell_150424&utm_content=copy_variation1&utm_term=';

const site = (address: string | undefined) => address ?? Config.LOCAL_BACKEND_URL ?? '';

/** Address of the page about accounts for businesses or dealers; the same in every environment. */
export const joinPage = (isMotors: boolean): string =>
  isMotors
    ? `${site(Config.MOTORS_WEBSITE)}/join-today?${TRACKING}motors`
    : `${site(Config.BUSINESS_WEBSITE)}/advertising/local?${TRACKING}business`;
