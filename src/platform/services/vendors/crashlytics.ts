import {
  getCrashlytics,
  log,
  recordError,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';
import type { CrashReporter } from '../crashReporter';
import { withoutSecrets } from '../withoutSecrets';

const toText = (value: unknown) => String(withoutSecrets(value));

/** Crashlytics groups by stack and takes nothing but errors, while anything can be thrown. */
function toReport(error: unknown) {
  if (typeof error !== 'object') return new Error(toText(error));
  if (!(error instanceof Error)) return new Error(JSON.stringify(withoutSecrets(error)));
  const { name, message, stack } = error;
  return Object.assign(new Error(toText(message)), { name, stack: stack && toText(stack) });
}

// Crashlytics reports what nobody has caught by itself, in the words of the error, and so does the phone when the app
// ends. Both get the error from here.
getCrashlytics();
const end = ErrorUtils.getGlobalHandler();
ErrorUtils.setGlobalHandler((error, isFatal) => end(toReport(error), isFatal));

/** Firebase's reports of crashes. firebase.json keeps it from collecting any before it's told to. */
export const crashlytics: CrashReporter = {
  setEnabled: (enabled) => setCrashlyticsCollectionEnabled(getCrashlytics(), enabled),
  log: (text) => log(getCrashlytics(), toText(text)),
  recordError: (error, label) => recordError(getCrashlytics(), toReport(error), label && toText(label)),
};
