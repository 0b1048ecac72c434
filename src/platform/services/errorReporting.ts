import { phoneServices } from './phoneServices';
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

export interface ErrorReporting {
  /** Attributes are laid over those set before; every later report carries them. */
  setAttributes(next: Record<string, unknown>): void;
  captureException(error: unknown, details?: ErrorDetails): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  /** Measures a stretch of work; call the answer when it ends. */
  startSpan(name: string): (status?: 'ok' | 'error') => void;
}

let attributes: Record<string, unknown> = {};

/** Errors with what led to them. */
export const errorReporting: ErrorReporting = phoneServices.errorReporting ?? {
  setAttributes: (next) => {
    attributes = { ...attributes, ...next };
  },
  captureException: (error, details) =>
    record('errorReporting', 'captureException', { error, attributes, ...details }),
  addBreadcrumb: (breadcrumb) => record('errorReporting', 'addBreadcrumb', breadcrumb),
  startSpan: (name) => {
    const start = Date.now();
    return (status = 'ok') =>
      record('errorReporting', 'span', { name, status, attributes, duration: Date.now() - start });
  },
};
