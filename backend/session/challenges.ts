import { randomUUID } from 'node:crypto';
import { worldState } from '../world';

interface Challenge {
  userId: number;
  operation: string;
  isSolved: boolean;
}

const openChallenges = worldState(() => new Map<string, Challenge>(), 'challenges');

/** Requests that were held up until their sender proves something. Solved, the same request passes once. */
export const challenges = worldState((world) => {
  const byId = openChallenges(world);
  return {
    open(userId: number, operation: string): string {
      const id = randomUUID();
      byId.set(id, { userId, operation, isSolved: false });
      return id;
    },
    solve(id: string, userId: number) {
      const challenge = byId.get(id);
      if (challenge?.userId === userId) challenge.isSolved = true;
    },
    usePass(userId: number, operation: string): boolean {
      for (const [id, challenge] of byId) {
        if (challenge.isSolved && challenge.userId === userId && challenge.operation === operation) {
          return byId.delete(id);
        }
      }
      return false;
    },
  };
});
