import { createSvgIcon } from './createSvgIcon';

export const SortBars = createSvgIcon('M3,13H15V11H3M3,6V8H21V6M3,18H9V16H3V18Z', 'SortBars');
