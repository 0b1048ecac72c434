import { randomUUID } from 'node:crypto';
import { worldState } from '../../world';

interface Takeover {
  uuid: string;
  actionPath: string;
  seenBy: Set<number>;
}

/** Messages that open a screen at launch, once for each person. */
export const takeovers = worldState(() => {
  const queued: Takeover[] = [];
  return {
    queue(actionPath: string) {
      queued.push({ uuid: randomUUID(), actionPath, seenBy: new Set() });
    },
    next(userId: number) {
      const takeover = queued.find(({ seenBy }) => !seenBy.has(userId));
      return (
        takeover && {
          uuid: takeover.uuid,
          takeoverActionPath: takeover.actionPath,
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
