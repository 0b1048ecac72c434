import { guard } from './engine.mjs';

/** A native side that tells the app of something. */
export const createEmitter = () => {
  const listeners = new Set();
  return {
    addListener: (event, hear) => {
      const listener = { event, hear };
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
    /** Answers whether somebody listens. */
    tell: (event, payload) => {
      const meant = [...listeners].filter((listener) => listener.event === event);
      for (const { hear } of meant) guard(() => hear(payload));
      return meant.length > 0;
    },
  };
};
