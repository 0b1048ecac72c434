import type { PropsWithChildren } from 'react';

export const useAutosData = () => ({
  isYearMakeModelValid: async (_vehicle: { year?: string; make?: string; model?: string }) => false,
});

export const AutosDataProvider = ({ children }: PropsWithChildren) => children;
