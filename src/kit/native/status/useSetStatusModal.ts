import { createContext, useContext } from 'react';

/** What becomes of one opening. It changes nothing once another one has taken its place. */
export interface StatusModalHandle {
  setStatusModalSuccess: (title?: string) => void;
  setStatusModalError: (title?: string) => void;
  resetStatusModal: () => void;
}

type OpenStatusModal = (title: string, hideDelay?: number) => StatusModalHandle;

export const StatusModalContext = createContext<OpenStatusModal>(() => ({
  setStatusModalSuccess: () => undefined,
  setStatusModalError: () => undefined,
  resetStatusModal: () => undefined,
}));

/** Shows that an action runs; the handle then tells how it ended. */
export const useSetStatusModal = () => useContext(StatusModalContext);
