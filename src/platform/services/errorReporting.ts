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

let attributes: Record<string, unknown> = {};

/** Errors with what led to them. No service is connected in this build. */
export const errorReporting = {
  /** Laid over those set before; every later report carries them. */
  setAttributes: (next: Record<string, unknown>): void => {
    attributes = { ...attributes, ...next };
  },
  captureException: (error: unknown, details: ErrorDetails = {}): void =>
    record('errorReporting', 'captureException', { error, attributes, ...details }),
  addBreadcrumb: (breadcrumb: Breadcrumb): void => record('errorReporting', 'addBreadcrumb', breadcrumb),
  /** Measures a stretch of work; call the answer when it ends. */
  startSpan: (name: string): ((status?: 'ok' | 'error') => void) => {
    const start = Date.now();
    return (status = 'ok') =>
      record('errorReporting', 'span', { name, status, attributes, duration: Date.now() - start });
  },
  /** Measures a component under this name, where a service is connected. */
  withProfiler: <Props extends object>(
    component: ComponentType<Props>,
    _options: { name: string },
  ): ComponentType<Props> => component,
};
