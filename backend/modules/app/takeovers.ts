import { randomUUID } from 'node:crypto';
import { worldState } from '../../world';

interface Takeover {
  uuid: string;
  seenBy: Set<number>;
}

/** Messages that open a screen at launch, once for each person. */
export const takeovers = worldState(() => {
  const queued: Takeover[] = [];
  return {
    queue() {
      queued.push({ uuid: randomUUID(), seenBy: new Set() });
    },
    next(userId: number) {
      const takeover = queued.find(({ seenBy }) => !seenBy.has(userId));
      return (
        takeover && {
          uuid: takeover.uuid,
          takeoverActionPath: 'about',
          takeoverType: 'webview',
          dismissible: true,
        }
      );
    },
    acknowledge(uuid: string, userId: number) {
      queued.find((takeover) => takeover.uuid === uuid)?.seenBy.add(userId);
    },
  };
});
