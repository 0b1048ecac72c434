import { useState } from 'react';

/** Why the server doesn't serve the app at all, as far as it says. */
export interface ForbiddenError {
  title?: string;
  description?: string;
  errorCode?: string;
  actions?: readonly { label?: string; actionPath?: string }[];
}

/** The refusal is kept in memory only, so that a restart asks the server again. */
export const useForbiddenError = () => useState<ForbiddenError>();
