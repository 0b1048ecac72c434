import { spacing } from '@/kit/core/theme/spacing';

/** What every `…Step` of the library counts. */
export const baseMargin = spacing(0.5);

const margin = { baseMargin };

export const useMargin = () => margin;
