import { Config } from '../bundle/buildConfig';
import { Alert } from '../screen/alert';
import { connectionTo } from './connectionTo';
import { phoneServices } from './phoneServices';
import { record } from './recorder';

export interface BugReportService {
  init(token: string): void;
  hideWelcomeMessage(): void;
  /** Blackens a view in the pictures that reports carry. */
  hideView(view: object): void;
  /** Opens the form. */
  show(): void;
}

const service: BugReportService = phoneServices.bugReport ?? {
  init: (token) => record('bugReport', 'init', { token }),
  hideWelcomeMessage: () => record('bugReport', 'hideWelcomeMessage'),
  hideView: () => record('bugReport', 'hideView'),
  show: () => {
    record('bugReport', 'show');
    Alert.alert('Report a bug', 'The service that takes reports is not connected in this build.');
  },
};

const hiddenViews = new WeakSet<object>();

/** A form in which testers report what they see. */
export const bugReport = {
  /** Only builds for testers start the service: everybody else's app would watch them for nothing. */
  isAvailable: Config.INSTABUG_ENABLED === 'true' && connectionTo('instabug') !== 'none',
  init: service.init,
  hideWelcomeMessage: service.hideWelcomeMessage,
  hideView: (view) => {
    // Hidden views are remembered, as fields ask anew whenever they are drawn.
    if (!bugReport.isAvailable || hiddenViews.has(view)) return;
    hiddenViews.add(view);
    service.hideView(view);
  },
  show: service.show,
} satisfies BugReportService & { isAvailable: boolean };
