import type { ComponentType } from 'react';
import { record } from './recorder';

export interface ErrorDetails {
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
}

export interface Breadcrumb {
  category: string;
  message?: string;
  level?: 'info' | 'warning' | 'error';
  data?: Record<string, unknown>;
}

/** Errors with what led to them. No service is connected in this build. */
export const errorReporting = {
  captureException: (error: unknown, details: ErrorDetails = {}): void =>
    record('errorReporting', 'captureException', { error, ...details }),
  addBreadcrumb: (breadcrumb: Breadcrumb): void => record('errorReporting', 'addBreadcrumb', breadcrumb),
  /** Measures a stretch of work; call the answer when it ends. */
  startSpan: (name: string): (() => void) => {
    const start = Date.now();
    return () => record('errorReporting', 'span', { name, duration: Date.now() - start });
  },
  /** Measures a component under this name, where a service is connected. */
  withProfiler: <Props extends object>(
    component: ComponentType<Props>,
    _options: { name: string },
  ): ComponentType<Props> => component,
};
