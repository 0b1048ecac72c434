import { splashLeaves } from '../screen/splash.web';

type LoadBundle = (address: string) => Promise<void>;

declare global {
  /** The bundler's way to fetch the code of an `import()`. */
  var __loadBundleAsync: LoadBundle | undefined;
}

const RESTING_AFTER = 2000;

/**
 * What several screens share, but not the first one, would come with the page. The release build only names it
 * there: it arrives with the first of those screens, or once the page rests. An empty path asks for it alone. Until
 * then, code leaves the network to Home's listings.
 */
function deferSharedCode(address: string, load: LoadBundle) {
  const rests = new Promise<void>((resolve) => {
    setTimeout(resolve, RESTING_AFTER);
  });
  rests.then(() => load(address)).catch(() => undefined);
  globalThis.__loadBundleAsync = async (path) => {
    await Promise.race([splashLeaves, rests]);
    await Promise.all([load(address), path && load(path)]).catch(failAsRequest);
  };
}

/** Failed downloads of code are marked as a lost connection, like every other failed request. */
function failAsRequest(error: object): never {
  throw Object.assign(error, { errorType: 'connection' });
}

const address = globalThis.document?.querySelector('meta[name="shared-code"]')?.getAttribute('content');
if (address && globalThis.__loadBundleAsync) deferSharedCode(address, globalThis.__loadBundleAsync);
