export const hasMouse = globalThis.matchMedia?.('(hover: hover) and (pointer: fine)').matches ?? false;
