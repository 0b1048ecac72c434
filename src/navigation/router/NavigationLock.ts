import { logError } from '@/platform/debugLog';
import { randomUUID } from '@/platform/device/random';

export const LD_NAVIGATION_LOCK_EXPIRE_MS = 300;

/**
 * Lets one navigation run at a time, so that a double press doesn't open two screens. A lock releases itself; until
 * then only moves that present its token may follow.
 */
export class NavigationLock {
  private token?: string;
  private readonly waiting: (() => void)[] = [];

  /** @param isReady Actions wait also while this is false. */
  constructor(private readonly isReady: () => boolean) {}

  get current() {
    return this.token;
  }

  acquire(presented?: string): string | undefined {
    if (this.token && this.token !== presented) return undefined;
    const token = randomUUID();
    this.token = token;
    setTimeout(() => this.release(token), LD_NAVIGATION_LOCK_EXPIRE_MS);
    return token;
  }

  release(token: string) {
    if (this.token !== token) return;
    this.token = undefined;
    this.runWaiting();
  }

  performWhenAvailable(action: () => void) {
    this.waiting.push(action);
    this.runWaiting();
  }

  /** An action that navigates takes the lock, and the rest waits for its release. */
  runWaiting() {
    while (!this.token && this.isReady()) {
      const action = this.waiting.shift();
      if (!action) return;
      try {
        action();
      } catch (error) {
        // An action that fails must not keep the others from running.
        logError(error, 'An action that waited for the router failed');
      }
    }
  }
}
