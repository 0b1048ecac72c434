import { lazy } from 'react';
import type { AdNetwork } from './adManager';
import { connectionTo } from './connectionTo';
import type { ErrorReporting } from './errorReporting';
import { lateReporter, lateService, stopLater } from './lateService';
import type { LinkService } from './links';
import type { MarketingService } from './marketing';

const loadBranch = async () => (await import('./vendors/branchLinks')).branchLinks;
const loadBraze = async () => (await import('./vendors/brazeMarketing')).brazeMarketing;

function connectBranch(): LinkService {
  const { createShortLink, getLaunchLink, openLink, getLatestReferringParams } = lateService(loadBranch);
  const onLink: LinkService['onLink'] = (listener) =>
    stopLater(loadBranch().then((links) => links.onLink(listener)));
  return { createShortLink, getLaunchLink, openLink, onLink, getLatestReferringParams };
}

function connectBraze(): MarketingService {
  const { changeUser, logCustomEvent, logContentCardImpression, logContentCardClicked } =
    lateReporter(loadBraze);
  return {
    changeUser,
    logCustomEvent,
    logContentCardImpression,
    logContentCardClicked,
    onContentCards: (listener) => stopLater(loadBraze().then((braze) => braze.onContentCards(listener))),
    getInitialLink: async () => (await loadBraze()).getInitialLink(),
  };
}

/** Loads Sentry at once: from the first component on, what goes wrong is to be reported. */
function startSentry(): ErrorReporting {
  let sentry: Pick<ErrorReporting, 'startSpan'> | undefined;
  const starting = import('./vendors/sentry').then((module) => {
    sentry = module.sentry;
    return module.sentry;
  });
  const { setAttributes, captureException, addBreadcrumb } = lateReporter(() => starting);
  return {
    setAttributes,
    captureException,
    addBreadcrumb,
    startSpan: (name) => sentry?.startSpan(name) ?? (() => undefined),
  };
}

function connectGoogleAds(): AdNetwork {
  const load = async () => (await import('./vendors/googleAds')).googleAds;
  const asked = lateService(load);
  const told = lateReporter(load);
  return {
    configure: asked.configure,
    load: asked.load,
    release: told.release,
    reportImpression: told.reportImpression,
    reportClick: told.reportClick,
    openAdInspector: told.openAdInspector,
    openAdDebugMenu: told.openAdDebugMenu,
  };
}

const ifConnected = <Service>(name: Parameters<typeof connectionTo>[0], connect: () => Service) =>
  connectionTo(name) === 'vendor' ? connect() : undefined;

/**
 * The vendors' services that only phones have, as far as this build has their keys. Browsers have another form of this
 * file, so that nobody downloads what they can't use.
 */
export const phoneServices = {
  ads: ifConnected('googleAds', connectGoogleAds),
  AdView: ifConnected('googleAds', () =>
    lazy(async () => ({ default: (await import('./vendors/GoogleAdView')).GoogleAdView })),
  ),
  attribution: ifConnected('appsFlyer', () =>
    lateService(async () => (await import('./vendors/appsFlyer')).appsFlyerAttribution),
  ),
  bugReport: ifConnected('instabug', () =>
    lateReporter(async () => (await import('./vendors/instabug')).instabug),
  ),
  crashReporter: ifConnected('firebase', () =>
    lateReporter(async () => (await import('./vendors/crashlytics')).crashlytics),
  ),
  errorReporting: ifConnected('sentry', startSentry),
  firebaseAnalytics: ifConnected('firebase', () =>
    lateService(async () => (await import('./vendors/firebaseUsage')).firebaseUsage),
  ),
  links: ifConnected('branch', connectBranch),
  marketing: ifConnected('braze', connectBraze),
};
