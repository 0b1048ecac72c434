import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';

/** Two briefcases, one behind the other. */
export const SimilarJobsGraphic = createSvgIcon(
  'M10 6V4.5A1.5 1.5 0 0 1 11.500 3h4A1.500 1.500 0 0 1 17 4.500V6h3.500A1.500 1.500 0 0 1 22 7.500v8a1.500 1.500 0 0 1-1.500 1.500H7a1.500 1.500 0 0 1-1.500-1.500v-8A1.500 1.500 0 0 1 7 6zM11.500 6h4V4.500h-4zM2 9.500h1.500v9.500H18v1.500H3.500A1.500 1.500 0 0 1 2 19z',
  'SimilarJobsGraphic',
);
