import { useEffect } from 'react';
import { Config } from '@/platform/bundle/buildConfig';
import { bugReport } from '@/platform/services/bugReport';
import { crashReporter } from '@/platform/services/crashReporter';

/** Sets up crash and bug reports when the app's providers mount. */
export function useCrashReporting() {
  useEffect(() => {
    crashReporter.setEnabled(Config.CRASHLYTICS_ENABLED !== 'false');
    if (!bugReport.isAvailable || !Config.INSTABUG_APP_TOKEN) return;
    bugReport.init(Config.INSTABUG_APP_TOKEN);
    if (Config.INSTABUG_WELCOME_MSG_ENABLED === 'false') bugReport.hideWelcomeMessage();
  }, []);
}
