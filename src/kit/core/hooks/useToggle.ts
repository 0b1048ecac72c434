import { useReducer } from 'react';

const toggleReducer = (value: boolean, next?: unknown) => (typeof next === 'boolean' ? next : !value);

/** A flag whose setter takes what it is to be, and flips it when given anything else, such as a press. */
export const useToggle = (initial: boolean) => useReducer(toggleReducer, initial);
