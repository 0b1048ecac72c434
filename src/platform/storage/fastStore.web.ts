import { browserStorage } from './browserStorage';
import type { FastStore } from './fastStore';

const open = (id: string): FastStore => browserStorage(() => localStorage, `${id}/`);

export const reduxStorage = open('redux');
export const apolloStorage = open('apollo');
export const experimentStorage = open('statsig');
