import { Config } from '@/platform/buildConfig';

const TRACKING =
  'utm_source=paywall&utm_medium=landingpage&utm_campaign=upsell_150424&utm_content=copy_variation1&utm_term=';

const site = (address: string | undefined) => address ?? Config.LOCAL_BACKEND_URL ?? '';

/** Where businesses and dealers read about their accounts; the same in every environment. */
export const joinPage = (isMotors: boolean): string =>
  isMotors
    ? `${site(Config.MOTORS_WEBSITE)}/join-today?${TRACKING}motors`
    : `${site(Config.BUSINESS_WEBSITE)}/advertising/local?${TRACKING}business`;
