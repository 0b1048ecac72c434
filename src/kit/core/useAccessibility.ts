import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { announce } from '@/platform/screen/announce';
import { moveCursorTo } from '@/platform/screen/screenReader';

export enum MessageType {
  alert = 'ALERT',
  assertive = 'ASSERTIVE',
  pageTitle = 'PAGETITLE',
  polite = 'POLITE',
}

const urgent = new Set([MessageType.alert, MessageType.assertive]);

const accessibility = {
  /** Has the screen reader say a text. */
  setMessage: (text: string, type = MessageType.polite) =>
    announce(text, urgent.has(type) ? 'assertive' : 'polite'),
  /** Moves the screen reader to an element. */
  setCursorFocus: (ref: RefObject<ViewInstance | null>) => {
    if (ref.current) moveCursorTo(ref.current);
  },
};

export const useAccessibility = () => accessibility;
