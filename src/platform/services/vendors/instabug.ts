import Instabug, {
  CrashReporting,
  InvocationEvent,
  NetworkLogger,
  SessionReplay,
  WelcomeMessageMode,
} from 'instabug-reactnative';
import type { BugReportService } from '../bugReport';

/** Instabug's form. */
export const instabug: BugReportService = {
  init(token) {
    Instabug.init({ token, invocationEvents: [InvocationEvent.none] });
    // Switched on by the line above, it would add every request with its headers, and record the screen all the time.
    NetworkLogger.setEnabled(false);
    SessionReplay.setEnabled(false);
    CrashReporting.setEnabled(false);
  },
  hideWelcomeMessage: () => Instabug.setWelcomeMessageMode(WelcomeMessageMode.disabled),
  hideView: (view) => Instabug.addPrivateView(view as never),
  show: () => Instabug.show(),
};
