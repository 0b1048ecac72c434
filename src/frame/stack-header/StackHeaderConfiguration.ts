import type { ReactNode } from 'react';
import type { NavigationBarItem } from '@/kit/native/LDNavigationBar';

/** What a screen says about the bar above it. */
export interface StackHeaderConfiguration {
  title?: string;
  /** Leaves the header to the stack's own options. */
  hideHeader?: boolean;
  /** A band below the bar. */
  subHeader?: { headerHeight: number; headerFunction: () => ReactNode };
  /** Screen name under which the bar's buttons report to analytics. */
  analyticsScreenName?: string;
  /** Buttons in place of the back button. */
  leftNavigationBarItems?: readonly NavigationBarItem[];
  rightNavigationBarItems?: readonly NavigationBarItem[];
  isRootNavigationBar?: boolean;
  /** Adds a button that closes the whole flow. */
  allowModalDismissal?: boolean;
  onModalDismissal?: () => void;
}
