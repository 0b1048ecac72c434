import { splashLeaves } from '../screen/splash.web';

type LoadBundle = (address: string) => Promise<void>;

declare global {
  /** The bundler's way to fetch the code of an `import()`. */
  var __loadBundleAsync: LoadBundle | undefined;
}

const RESTING_AFTER = 2000;

/**
 * What several screens share, but not the first one, would come with the page. The release build only names it
 * there: it arrives with the first of those screens, or once the page rests. An empty path asks for it alone. What
 * Home shows last leaves the network to its listings.
 */
function deferSharedCode(address: string, load: LoadBundle) {
  globalThis.__loadBundleAsync = async (path) => {
    await splashLeaves;
    await Promise.all([load(address), path && load(path)]).catch(failAsRequest);
  };
  setTimeout(() => load(address).catch(() => undefined), RESTING_AFTER);
}

/** Failed downloads of code are marked as a lost connection, like every other failed request. */
function failAsRequest(error: object): never {
  throw Object.assign(error, { errorType: 'connection' });
}

const address = globalThis.document?.querySelector('meta[name="shared-code"]')?.getAttribute('content');
if (address && globalThis.__loadBundleAsync) deferSharedCode(address, globalThis.__loadBundleAsync);
