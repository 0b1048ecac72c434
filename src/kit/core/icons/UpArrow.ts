import { createSvgIcon } from './createSvgIcon';

export const UpArrow = createSvgIcon('M15,20H9V12H4.16L12,4.16L19.84,12H15V20Z', 'UpArrow');
