import type { services } from '../../../native/services';
import { Config } from '../bundle/buildConfig';
import { connectedServices } from './connectedServices';

type Connection =
  /** The build has the service's keys, and with them the vendor's package. */
  | 'vendor'
  /** The local backend, or the app itself, stands in for the service. */
  | 'played'
  /** Nobody is there: what needs the service isn't offered. */
  | 'none';

/** How this build reaches an outside service. Nothing is ever played to real people. */
export const connectionTo = (service: keyof typeof services): Connection => {
  if (connectedServices?.split(' ').includes(service)) return 'vendor';
  return Config.LOCAL_BACKEND_URL ? 'played' : 'none';
};
