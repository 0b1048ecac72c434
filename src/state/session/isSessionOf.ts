import { store } from '../store';
import { selectSessionUserId } from './sessionUserId';

/** For what goes on after an answer: somebody else may have signed in meanwhile. */
export const isSessionOf = (userId: string | undefined): boolean =>
  userId !== undefined && selectSessionUserId(store.getState()) === userId;
