import { createSvgIcon } from './createSvgIcon';

export const Italic = createSvgIcon('M11.593 5H13.942L12.349 18.014H10Z', 'Italic');
